using System.Text;
using System.Text.Json.Nodes;

namespace LadleLane.Game;

/// <summary>
/// Finds a table's rows on the disk: assets/tables/NAME.json, or all files of the folder assets/tables/NAME,
/// joined in the order of their names so that every feature can bring its own rows.
/// </summary>
public static class TableFiles
{
    private static readonly List<string> overlays = [];

    public static string Folder => Path.Combine(Assets.Root, "tables");

    /// <summary>Rows in this folder are laid over the game's own: columns that they name replace, new rows follow.</summary>
    public static void LayOver(string folder) => overlays.Add(folder);

    public static void Reset() => overlays.Clear();

    public static IReadOnlyList<TableText> Read(string table)
    {
        var own = Find(Folder, table);
        var over = overlays.SelectMany(folder => Find(folder, table)).ToList();
        return over.Count == 0 ? own.ConvertAll(Read) : [Join(own, over)];
    }

    private static TableText Read((string Name, string Path) file) => new(file.Name, File.ReadAllBytes(file.Path));

    private static List<(string Name, string Path)> Find(string folder, string table)
    {
        var files = new List<(string, string)>();
        if (File.Exists(Path.Combine(folder, table + ".json")))
            files.Add((table + ".json", Path.Combine(folder, table + ".json")));
        if (Directory.Exists(Path.Combine(folder, table)))
            files.AddRange(Directory.GetFiles(Path.Combine(folder, table), "*.json").Order(StringComparer.Ordinal)
                .Select(path => ($"{table}/{Path.GetFileName(path)}", path)));
        return files;
    }

    private static TableText Join(List<(string Name, string Path)> own, List<(string Name, string Path)> over)
    {
        var rows = new JsonObject();
        foreach (var file in own)
            foreach (var (key, row) in Rows(file)) rows.Add(key, row!.DeepClone());
        foreach (var file in over)
            foreach (var (key, row) in Rows(file)) LayOver(rows, key, row!.AsObject());
        return new TableText(over[^1].Path, Encoding.UTF8.GetBytes(rows.ToJsonString()));
    }

    private static JsonObject Rows((string Name, string Path) file) => JsonNode.Parse(File.ReadAllBytes(file.Path))!.AsObject();

    private static void LayOver(JsonObject rows, string key, JsonObject over)
    {
        if (rows[key] is not JsonObject row) rows[key] = row = [];
        foreach (var (column, value) in over) row[column] = value?.DeepClone();
    }
}
