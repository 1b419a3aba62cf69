namespace LadleLane.Game;

/// <summary>One node of the fishing research tree.</summary>
public sealed class UFishingResearch
{
    public int id { get; set; }
    public int level { get; set; }

    /// <summary>0 while nobody works on it.</summary>
    public long completeTime { get; set; }

    public int reduceAdTimeCount { get; set; }
}

/// <summary>How far the fishing research has come, and what is being worked on: one node at a time.</summary>
public sealed class UserFishingResearch : UserList<UFishingResearch>
{
    public event IntDelegate? OnResearchingComplete;

    public override string keyName => "UFishingResearch";

    public List<UFishingResearch> GetAllResearching() => Records;

    public UFishingResearch? GetResearchingData(int id) => Records.Find(node => node.id == id);

    public UFishingResearch? GetCurrentResearchingData() => Records.FindLast(node => node.completeTime != 0);

    public int GetCurrentResearchingIdx() => Records.Find(node => node.completeTime != 0)?.id ?? -1;

    public bool HasAnyResearching() => GetCurrentResearchingData() is not null;

    /// <param name="minutes">How long it takes, with all bonuses.</param>
    public void StartResearching(int id, int minutes)
    {
        var complete = TimeUtil.Now.AddMinutes(minutes).ToTimestamp();
        var node = GetResearchingData(id);
        if (node is null) Records.Add(node = new UFishingResearch { id = id });
        node.completeTime = complete;
        node.reduceAdTimeCount = 0;
    }

    public void ReduceCurrentResearchingAdTime(long newCompleteTime)
    {
        if (GetCurrentResearchingData() is not { } node) return;
        node.reduceAdTimeCount++;
        node.completeTime = newCompleteTime;
    }

    public void CompleteResearching()
    {
        if (GetCurrentResearchingData() is not { } node) return;
        node.level++;
        node.reduceAdTimeCount = 0;
        node.completeTime = 0;
        OnResearchingComplete.Raise(node.id);
    }

    /// <summary>What was begun while the clock was ahead takes its time, but not until that date.</summary>
    public override void MendTimes()
    {
        if (GetCurrentResearchingData() is not { } node) return;
        if (TableDataManager.dicFishingResearchInfo.GetValueOrDefault(node.id.ToString()) is not { } row) return;
        var minutes = row.DefaultTime + row.AddTime * node.level;
        node.completeTime = Math.Min(node.completeTime, TimeUtil.Now.AddMinutes(minutes).ToTimestamp());
    }
}
