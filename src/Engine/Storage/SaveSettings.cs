namespace LadleLane.Engine;

/// <summary>Whether strangers can read a save. Aes takes its key from the password of the <see cref="SaveSettings"/>.</summary>
public enum SaveEncryption { None, Aes }

/// <summary>Whether a save is made smaller before it is written.</summary>
public enum SaveCompression { None, Gzip }

/// <summary>How a store writes its files. Changes count from the store's next Open on.</summary>
public sealed class SaveSettings
{
    public SaveEncryption Encryption { get; set; }
    public string Password { get; set; } = "";
    public SaveCompression Compression { get; set; }
}
