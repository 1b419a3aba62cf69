namespace LadleLane.Game;

public interface IMissionCounter
{
    int id { get; set; }
    int count { get; set; }
    bool claimed { get; set; }
}

/// <summary>What daily missions and achievements share: counters that come into being with their first count.</summary>
public abstract class MissionCounters<T> : UserList<T> where T : class, IMissionCounter, new()
{
    public event IntDelegate? OnChangedMissionData;
    public event IntDelegate? OnClaimedMissionData;

    public T AddValue(int id, int count)
    {
        var counter = Find(id);
        if (counter is not null && count == 0) return counter;
        if (counter is null) Records.Add(counter = new T { id = id });
        counter.count += count;
        RaiseChanged(id);
        return counter;
    }

    public T SubtractValue(int id, int count) => AddValue(id, -count);

    public List<(int id, int count, bool claimed)> GetAllState() =>
        Records.ConvertAll(counter => (counter.id, counter.count, counter.claimed));

    protected T? Find(int id) => Records.Find(counter => counter.id == id);

    protected void RaiseChanged(int id) => OnChangedMissionData.Raise(id);

    protected void RaiseClaimed(int id) => OnClaimedMissionData.Raise(id);
}
