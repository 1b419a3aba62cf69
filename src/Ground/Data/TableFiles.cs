namespace LadleLane.Game;

/// <summary>
/// Finds a table's rows on the disk: assets/tables/NAME.json, or all files of the folder assets/tables/NAME,
/// joined in the order of their names so that every feature can bring its own rows.
/// </summary>
public static class TableFiles
{
    private static readonly List<string> overlays = [];

    public static string Folder => Path.Combine(Assets.Root, "tables");

    /// <summary>
    /// The files of the folders, as they were when the game was built. Without this nobody would miss one, and the game would start
    /// with half its items.
    /// </summary>
    private static string[] Listed => File.Exists(ListPath) ? File.ReadAllLines(ListPath) : [];

    private static string ListPath => Path.Combine(Assets.BakedFolder, "tables.txt");

    /// <summary>Rows in this folder are laid over the game's own: columns that they name replace, new rows follow.</summary>
    public static void LayOver(string folder) => overlays.Add(folder);

    [FreshStart]
    public static void Reset() => overlays.Clear();

    public static IReadOnlyList<TableText> Read(string table)
    {
        var own = Read(Folder, table);
        if (Listed.FirstOrDefault(
            name => name.StartsWith(table + "/", StringComparison.Ordinal) && own.All(file => file.File != name)) is { } lost)
            throw new TableException(lost, "is missing");
        var over = overlays.SelectMany(folder => Read(folder, table)).ToList();
        return over.Count == 0 ? own : [TableOverlay.Join(own, over)];
    }

    private static List<TableText> Read(string folder, string table) => [.. Names(folder, table).Select(name => ReadFile(folder, name))];

    private static IEnumerable<string> Names(string folder, string table)
    {
        if (File.Exists(Path.Combine(folder, table + ".json"))) yield return table + ".json";
        if (!Directory.Exists(Path.Combine(folder, table))) yield break;
        foreach (var path in Directory.GetFiles(Path.Combine(folder, table), "*.json").Order(StringComparer.Ordinal))
            yield return $"{table}/{Path.GetFileName(path)}";
    }

    private static TableText ReadFile(string folder, string name)
    {
        try
        {
            return new TableText(name, File.ReadAllBytes(Path.Combine(folder, name)));
        }
        catch (Exception refused) when (SafeFile.IsRefusal(refused))
        {
            throw new TableException(name, "can't be opened: " + refused.Message, refused);
        }
    }
}
