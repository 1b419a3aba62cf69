using System.Formats.Tar;

namespace LadleLane.Engine;

/// <summary>
/// The game's way to its files. Its folder may come from a stranger, so nothing in it leads to the rest of the player's disk.
/// </summary>
public static class SafeFile
{
    /// <summary>Where the file's state before the last write is kept.</summary>
    public static string CopyOf(string name) => name + ".before";

    /// <summary>What a full, locked or missing disk answers with.</summary>
    public static bool IsRefusal(Exception failed) => failed is IOException or UnauthorizedAccessException;

    /// <summary>
    /// Whether a file or folder is there. Fails where the disk won't say, as in a locked folder: the system's own test
    /// answers no then, and a player whose save can't be seen would be taken for a new one.
    /// </summary>
    public static bool Exists(string path) => (int)new FileInfo(path).Attributes != -1;

    /// <summary>
    /// Where one of the game's own files lies. Fails when its name or a folder on the way leads out of the given one;
    /// a link or a pipe in the file's own place makes way.
    /// </summary>
    public static string Find(string folder, string name)
    {
        var parts = name.Split('/');
        foreach (var part in parts[..^1]) folder = FindFolder(folder, part);
        var path = Inside(folder, parts[^1]);
        if (IsLink(path)) File.Delete(path);
        MakeWritable(path);
        return WithoutPipe(path);
    }

    /// <summary>The same path. Who opened a pipe there would wait for ever.</summary>
    public static string WithoutPipe(string path)
    {
        if (new FileInfo(path) is { Exists: true, Length: 0 } && !OperatingSystem.IsWindows() && IsPipe(path)) File.Delete(path);
        return path;
    }

    /// <summary>Fails for a link: the player's own saves may lie behind it, so it is left alone.</summary>
    public static string FindFolder(string folder, string name)
    {
        var path = Inside(folder, name);
        return IsLink(path) ? throw new IOException($"{path} is a link to another place") : path;
    }

    /// <summary>Folders are parted by "/" on every system.</summary>
    public static bool StaysInside(string name) => Array.TrueForAll(name.Split('/'), IsPlain);

    /// <summary>A new file in the place of whatever lies there, which is never written into.</summary>
    /// <param name="isSecret">Nobody else on this computer may read it.</param>
    public static FileStream Create(string path, bool isSecret = false)
    {
        MakeWritable(path);
        File.Delete(path);
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write, BufferSize = 1 };
        if (isSecret && !OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return new FileStream(path, options);
    }

    /// <summary>Replaces a file in one step: a crash leaves the old one or the new one, never half of either.</summary>
    public static void Write(string folder, string name, ReadOnlySpan<byte> content)
    {
        var path = Find(folder, name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var fresh = path + ".new";
        using (var file = Create(fresh))
        {
            file.Write(content);
            file.Flush(flushToDisk: true);
        }
        if (File.Exists(path)) File.Replace(fresh, path, Find(folder, CopyOf(name)));
        else File.Move(fresh, path);
    }

    /// <summary>Many a copy comes back from a backup read-only. Windows neither replaces nor deletes such a file.</summary>
    private static void MakeWritable(string path)
    {
        try
        {
            if (new FileInfo(path) is { Exists: true, IsReadOnly: true } file) file.IsReadOnly = false;
        }
        catch (Exception failed) when (IsRefusal(failed))
        {
            // Where nothing can be written, it can still be read.
        }
    }

    private static string Inside(string folder, string part) =>
        IsPlain(part) ? Path.Combine(folder, part) : throw new IOException($"'{part}' leads out of {folder}");

    private static bool IsPlain(string part) => part is not ("" or "." or "..") && part == Path.GetFileName(part);

    /// <summary>The system's archives note what kind of thing a name is, without opening it.</summary>
    private static bool IsPipe(string path)
    {
        using var archive = new MemoryStream();
        try
        {
            using (var writer = new TarWriter(archive, leaveOpen: true)) writer.WriteEntry(path, "entry");
            archive.Position = 0;
            return new TarReader(archive).GetNextEntry()?.EntryType == TarEntryType.Fifo;
        }
        catch (Exception failed) when (IsRefusal(failed))
        {
            return false;
        }
    }

    private static bool IsLink(string path) => new FileInfo(path).LinkTarget is not null;
}
