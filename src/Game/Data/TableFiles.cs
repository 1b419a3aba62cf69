using System.Text;
using System.Text.Json;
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
        var rows = new OrderedDictionary<string, JsonObject>();
        foreach (var (key, row) in own.SelectMany(Rows)) rows.Add(key, row);
        foreach (var file in over) rows = LayOver(rows, Rows(file));
        var table = new JsonObject(rows.Select(row => KeyValuePair.Create(row.Key, (JsonNode?)row.Value)));
        return new TableText(over[^1].Path, Encoding.UTF8.GetBytes(table.ToJsonString()));
    }

    private static List<KeyValuePair<string, JsonObject>> Rows((string Name, string Path) file)
    {
        try
        {
            return JsonNode.Parse(File.ReadAllBytes(file.Path))!.AsObject()
                .Select(row => KeyValuePair.Create(row.Key, row.Value!.DeepClone().AsObject())).ToList();
        }
        catch (Exception wrong) when (wrong is JsonException or InvalidOperationException or ArgumentException)
        {
            throw new TableException(file.Name, "can't be read: " + wrong.Message, wrong);
        }
    }

    /// <summary>A file that names every row also says in which order they stand.</summary>
    private static OrderedDictionary<string, JsonObject> LayOver(OrderedDictionary<string, JsonObject> rows, List<KeyValuePair<string, JsonObject>> over)
    {
        foreach (var (key, columns) in over)
            if (!rows.TryAdd(key, columns))
                foreach (var (column, value) in columns) rows[key][column] = value?.DeepClone();
        return over.Count < rows.Count ? rows : new(over.Select(row => KeyValuePair.Create(row.Key, rows[row.Key])));
    }
}
