namespace LadleLane.Engine;

/// <summary>What loading met: nothing bad, something an older copy stands in for, or something that is gone.</summary>
public enum SaveDamage { None, Restored, Lost }

public sealed partial class SaveStore
{
    /// <summary>The worst that was met since the store was made, so that the player can be told.</summary>
    public SaveDamage Damage { get; private set; }

    /// <summary>
    /// Reads a text with the given reader; none when there is no such text. A file that can't be read is set aside
    /// untouched and the copy before it is used. A disk that doesn't answer is no damage: that error goes to the caller.
    /// </summary>
    public T? Load<T>(string key, string file, Func<string, T> read) where T : class
    {
        lock (texts)
        {
            while (TextsOf(file).TryGetValue(key, out var text))
            {
                try
                {
                    return read(text);
                }
                catch (Exception unreadable)
                {
                    SetAside(files.Exists(file) ? file : SaveJournal.CopyOf(file), unreadable);
                    texts.Remove(file);
                }
            }
            return null;
        }
    }

    private Dictionary<string, string> TextsOf(string file)
    {
        if (texts.TryGetValue(file, out var known)) return known;
        if (lastChange.Contains(file)) CheckLastChange();
        return texts[file] = ReadFile(file) ?? ReadCopy(SaveJournal.CopyOf(file)) ?? [];
    }

    private Dictionary<string, string>? ReadCopy(string name)
    {
        var read = ReadFile(name);
        if (read is not null) Meet(SaveDamage.Restored);
        return read;
    }

    private Dictionary<string, string>? ReadFile(string name)
    {
        if (!files.Exists(name)) return null;
        try
        {
            return format.Read(files.Read(name));
        }
        catch (InvalidDataException unreadable)
        {
            SetAside(name, unreadable);
            return null;
        }
    }

    private void SetAside(string name, Exception reason)
    {
        if (!files.Exists(SaveJournal.CopyOf(name))) Meet(SaveDamage.Lost);
        Log.Warn($"A save could not be read and is kept as {KeepAs(name, "unreadable")}: {reason.Message}");
    }

    private string KeepAs(string name, string ending)
    {
        var kept = $"{name}.{ending}";
        for (var number = 2; files.Exists(kept); number++) kept = $"{name}.{ending}{number}";
        files.Move(name, kept);
        return kept;
    }

    private void Meet(SaveDamage damage) => Damage = damage > Damage ? damage : Damage;
}
