namespace LadleLane.Game;

/// <summary>Hands a text to whatever the player writes to friends with.</summary>
public interface IShareSheet
{
    void Share(string subject, string text);
}

public sealed class ClipboardSheet : IShareSheet
{
    public void Share(string subject, string text)
    {
        Device.Clipboard(text);
        Tell.InPassing(TextUtil.GetLocalizingText("share_copied"));
    }
}
