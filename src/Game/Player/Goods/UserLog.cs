using System.Text.Json.Nodes;

namespace LadleLane.Game;

public sealed class ULogData
{
    public string guid = "";
    public string itemId = "";
    public double itemCount_prev;
    public double itemCount_end;
    public double itemCount;
    public int itemLevel;
    public string category = "";
    public string subCategory = "";
    public string etc = "";
    public string time = "";
}

/// <summary>An entry as a value by itself, with the change before the balances. Saves don't use it: they keep texts.</summary>
public static class SaveType_ULogData
{
    public static string Write(ULogData entry) => SaveJson.Write(InOrder(entry));

    public static string Write(ULogData[] entries) => SaveJson.Write(entries.Select(InOrder));

    private static object InOrder(ULogData entry) => new
    {
        entry.guid,
        entry.itemId,
        entry.itemCount,
        entry.itemCount_prev,
        entry.itemCount_end,
        entry.itemLevel,
        entry.category,
        entry.subCategory,
        entry.etc,
        entry.time,
    };
}

/// <summary>Changes of goods on their way to the server. None is recorded any more; older ones may still be there.</summary>
public sealed class UserLog : UserList<ULogData>
{
    public override string keyName => "ULogData";

    public void InsertLog(RewardData reward, LogData logData, double before, double after) => Records.Clear();

    /// <summary>Forgets the entries that the server has.</summary>
    public void RemoveUserLog(JsonArray ids)
    {
        var stored = ids.Select(id => $"{id}").ToHashSet();
        Records.RemoveAll(entry => stored.Contains(entry.guid));
    }

    public void Reset() => Records = [];
}
