using System.Runtime.InteropServices;

namespace LadleLane.Engine;

/// <summary>Files in a folder of the player's disk.</summary>
public sealed partial class DiskFiles(string root) : IFiles
{
    private readonly HashSet<string> touched = [];

    /// <summary>Whether to wait until the disk itself has what was written. In virtual time no power is lost.</summary>
    private static bool FlushesToDisk => !OffThread.OnTheSpot;

    public bool Exists(string name) => SafeFile.StaysInside(name) && SafeFile.Exists(Full(name));

    public byte[] Read(string name) => File.ReadAllBytes(Full(name));

    public void Write(string name, byte[] bytes)
    {
        Directory.CreateDirectory(Touch(name));
        using var file = SafeFile.Create(Full(name));
        file.Write(bytes);
        file.Flush(flushToDisk: FlushesToDisk);
    }

    public void Move(string name, string newName)
    {
        Touch(newName);
        File.Move(Full(name), Full(newName), overwrite: true);
    }

    public void Delete(string name) => File.Delete(Full(name));

    /// <summary>Only a folder that lies directly in this one: a wrong name must not take anything else with it.</summary>
    public void DeleteFolder(string name)
    {
        if (name.Contains('/') || !SafeFile.StaysInside(name))
            throw new ArgumentException($"'{name}' is no folder of saves");
        if (Exists(name)) Directory.Delete(Full(name), recursive: true);
    }

    public void Settle()
    {
        // Windows keeps its own journal of names; elsewhere a folder is flushed like a file.
        if (FlushesToDisk && !OperatingSystem.IsWindows())
            foreach (var folder in touched) FlushFolder(folder);
        touched.Clear();
    }

    private string Full(string name) => SafeFile.Find(root, name);

    private string Touch(string name)
    {
        var folder = Path.GetDirectoryName(Full(name))!;
        touched.Add(folder);
        return folder;
    }

    private static void FlushFolder(string folder)
    {
        var handle = OpenForReading(folder, 0);
        if (handle < 0) return;
        _ = Flush(handle);
        _ = Close(handle);
    }

    [LibraryImport("libc", EntryPoint = "open", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int OpenForReading(string path, int flags);

    [LibraryImport("libc", EntryPoint = "fsync")]
    private static partial int Flush(int handle);

    [LibraryImport("libc", EntryPoint = "close")]
    private static partial int Close(int handle);
}
