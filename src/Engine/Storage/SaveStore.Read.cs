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
        if (!texts.TryGetValue(file, out var known))
            texts[file] = known = ReadFile(file) ?? ReadCopy(SaveJournal.CopyOf(file)) ?? [];
        return known;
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
        var kept = name + ".unreadable";
        for (var number = 2; files.Exists(kept); number++) kept = $"{name}.unreadable{number}";
        files.Move(name, kept);
        Log.Warn($"A save could not be read and is kept as {kept}: {reason.Message}");
    }

    private void Meet(SaveDamage damage) => Damage = damage > Damage ? damage : Damage;
}
