using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace LadleLane.Game;

using Rows = OrderedDictionary<string, JsonObject>;

/// <summary>Lays rows from elsewhere over a table's own, to try other numbers without touching the game's files.</summary>
internal static class TableOverlay
{
    public static TableText Join(List<TableText> own, List<TableText> over)
    {
        var rows = new Rows();
        foreach (var file in own) Add(file, rows);
        foreach (var file in over) rows = LayOver(rows, Add(file, []));
        var table = new JsonObject(rows.Select(row => KeyValuePair.Create(row.Key, (JsonNode?)row.Value)));
        return new TableText(over[^1].File, Encoding.UTF8.GetBytes(table.ToJsonString()));
    }

    private static Rows Add(TableText file, Rows rows)
    {
        try
        {
            foreach (var row in Converter.Written(file.Json).EnumerateObject())
                rows.Add(row.Name, JsonObject.Create(row.Value) ?? throw new JsonException($"Row \"{row.Name}\" is not a JSON object"));
            return rows;
        }
        catch (Exception wrong) when (wrong is JsonException or InvalidOperationException or ArgumentException)
        {
            throw new TableException(file.File, "can't be read: " + wrong.Message, wrong);
        }
    }

    /// <summary>A file that names every row also says in which order they stand.</summary>
    private static Rows LayOver(Rows rows, Rows over)
    {
        foreach (var (key, columns) in over)
            if (!rows.TryAdd(key, columns))
                foreach (var (column, value) in columns) rows[key][column] = value?.DeepClone();
        return over.Count < rows.Count ? rows : new(over.Keys.Select(key => KeyValuePair.Create(key, rows[key])));
    }
}
