namespace LadleLane.Engine;

public enum SaveEncryption { None, Aes }

public enum SaveCompression { None, Gzip }

/// <summary>How a store writes its files. Changes count from the store's next Open on.</summary>
public sealed class SaveSettings
{
    public SaveEncryption Encryption { get; set; }
    public string Password { get; set; } = "";
    public SaveCompression Compression { get; set; }
}
