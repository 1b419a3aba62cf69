namespace LadleLane.Engine;

/// <summary>Replaces a file in one step: a crash leaves the old one or the new one, never half of either.</summary>
public static class SafeFile
{
    /// <summary>Where the file's state before the last write is kept.</summary>
    public static string CopyOf(string path) => path + ".before";

    /// <summary>What a full, locked or missing disk answers with.</summary>
    public static bool IsRefusal(Exception failed) => failed is IOException or UnauthorizedAccessException;

    /// <summary>
    /// Whether a file or folder is there. Fails where the disk won't say, as in a locked folder: the system's own test
    /// answers no then, and a player whose save can't be seen would be taken for a new one.
    /// </summary>
    public static bool Exists(string path) => (int)new FileInfo(path).Attributes != -1;

    public static void Write(string path, ReadOnlySpan<byte> content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        var fresh = path + ".new";
        using (var file = File.Create(fresh))
        {
            file.Write(content);
            file.Flush(flushToDisk: true);
        }
        if (File.Exists(path)) File.Replace(fresh, path, CopyOf(path));
        else File.Move(fresh, path);
    }
}
