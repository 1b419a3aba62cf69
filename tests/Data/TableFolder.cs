namespace LadleLane.Tests;

/// <summary>Tables of a test's own: all there and empty, until it writes some.</summary>
internal sealed class TableFolder : IDisposable
{
    private readonly string root = Directory.CreateTempSubdirectory("tables").FullName;

    public TableFolder(bool empty = false)
    {
        Directory.CreateDirectory(Tables);
        for (var id = TableID.None + 1; id < TableID.Max && !empty; id++) Write(id + ".json", "{}");
    }

    public string Tables => Path.Combine(root, "assets", "tables");

    /// <summary>Without a text the file is taken away.</summary>
    public void Write(string file, string? text)
    {
        var path = Path.Combine(Tables, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.Delete(path);
        if (text is not null) File.WriteAllText(path, text);
    }

    public void Load() => Load(null);

    public void Load(string? over)
    {
        TestGame.Start();
        Assets.Open(Path.Combine(root, "assets"));
        if (over is not null) TableFiles.LayOver(over);
        TableDataManager.LoadAllAsync().WaitFor();
    }

    public void Dispose() => Directory.Delete(root, recursive: true);
}
