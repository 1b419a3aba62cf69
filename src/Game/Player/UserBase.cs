namespace LadleLane.Game;

/// <summary>One named part of the player's data: its records, and how they are kept.</summary>
public abstract class UserBase
{
    private string? latestJson;

    /// <summary>The name of the text in the save. It never changes, or players lose that part.</summary>
    public abstract string keyName { get; }

    public string fileName => ServerEncryptController.EncryptSaveKeyName(keyName);

    /// <summary>The last load took the records from a save.</summary>
    public bool WasFound { get; private set; }

    /// <summary>The part as it was saved last, with what the street has earned since. None while everything is saved.</summary>
    internal UserBase? SavedLast { get; set; }

    /// <summary>Hands the text to the save store, which brings all parts to the disk together.</summary>
    public virtual void Save()
    {
        if (!GameEtcController.blockSave) SavedLast = null;
        if ((GameEtcController.blockSave ? SavedLast : this) is { } part) HandOver(part.ToString());
    }

    /// <summary>Replaces the records by those of the text; a blank text changes nothing.</summary>
    public void FromString(string? text)
    {
        if (!string.IsNullOrWhiteSpace(text)) Read(text)();
    }

    public abstract override string ToString();

    /// <summary>Takes the saved records, or a new player's when nothing is saved.</summary>
    public void InitOrLoadData()
    {
        var putInPlace = ServerEncryptController.Saves.Load(keyName, fileName, Read);
        WasFound = putInPlace is not null;
        (putInPlace ?? InitData)();
        MendTimes();
        OnLoaded();
    }

    /// <summary>
    /// Reads a text completely and gives back the step that puts it in place, so that several parts can be read
    /// before the first of them changes.
    /// </summary>
    public abstract Action Read(string text);

    /// <summary>
    /// After a load, and whenever the clock has been set: what was to come at a time that can't be true is moved.
    /// </summary>
    public virtual void MendTimes()
    {
    }

    /// <summary>Builds what a new player has.</summary>
    protected abstract void InitData();

    /// <summary>Mends what a load brought. Runs for a new player too, but not after an import.</summary>
    protected virtual void OnLoaded()
    {
    }

    private void HandOver(string text)
    {
        if (text == latestJson) return;
        ServerEncryptController.Saves.Set(keyName, text, fileName);
        latestJson = text;
    }
}
