using System.Reflection;
using System.Text.Json;

namespace LadleLane.Game;

public static partial class TableDataManager
{
    private static readonly Dictionary<TableID, IReadOnlyList<TableText>> _tablesDataText = [];

    static TableDataManager() => Reset();

    /// <summary>Back to before the first load: the tables that may be asked that early are empty, the others absent.</summary>
    [FreshStart]
    public static void Reset()
    {
        foreach (var table in typeof(TableDataManager).GetFields(BindingFlags.NonPublic | BindingFlags.Static))
            if (!table.IsInitOnly) table.SetValue(null, null);
        dicAttendanceInfo = [];
        dicBelongingsInfo = [];
        dicBelongingsInfoByAbilityId = [];
        dicTutorialInfo = [];
        dicTutorialSequence = [];
        dicUnlockSystem = [];
        _tablesDataText.Clear();
    }

    /// <summary>Loads every table and its indexes. A file that can't be used ends it, and the error names the file.</summary>
    public static async Task LoadAllAsync()
    {
        var loads = new List<Task>();
        for (var id = TableID.None + 1; id < TableID.Max; id++) loads.Add(LoadTextAsset(id));
        try
        {
            await Task.WhenAll(loads);
            ParseAll();
        }
        catch (TableException)
        {
            RescueTexts();
            throw;
        }
        await TidyDict();
        _tablesDataText.Clear();
    }

    /// <summary>Fetches the text of one table. One that isn't there is missed when its rows are read.</summary>
    public static async Task LoadTextAsset(TableID id)
    {
        var files = await GetTextAsset(id);
        if (files.Count > 0) _tablesDataText[id] = files;
        else _tablesDataText.Remove(id);
    }

    private static Table<T> Parse<T>() where T : class, new()
    {
        if (!_tablesDataText.TryGetValue(Enum.Parse<TableID>(typeof(T).Name), out var files))
            throw new TableException(typeof(T).Name + ".json", "is missing");
        var table = new Table<T>();
        foreach (var file in files) Parse(file, table);
        return table;
    }

    private static void Parse<T>(TableText file, Table<T> table) where T : class, new()
    {
        try
        {
            Converter.Read(file.Json, table);
        }
        catch (Exception wrong) when (wrong is JsonException or InvalidOperationException)
        {
            throw new TableException(file.File, "can't be read: " + wrong.Message, wrong);
        }
    }
}
