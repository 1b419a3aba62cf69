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
