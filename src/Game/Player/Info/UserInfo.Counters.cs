namespace LadleLane.Game;

public sealed partial class UserInfo
{
    private readonly NumbersText<int> dailyCounts = new();
    private readonly NumbersText<bool> flags = new();

    public event VoidDelegate? OnChangedDailyContentFlag;

    public bool GetFlag(string name, bool defaultValue = false) =>
        flags.Read(data.flags).GetValueOrDefault(name, defaultValue);

    public void SetFlag(string name, bool value) => data.flags = flags.With(data.flags, name, value);

    /// <summary>What was counted today under a key.</summary>
    public int GetDailyContentsCount(string key, int defaultValue = 0) =>
        dailyCounts.Read(data.dailyContentsCountFlags).GetValueOrDefault(key, defaultValue);

    public void SetDailyContentsCount(string key, int value) => Change(
        ref data.dailyContentsCountFlags, dailyCounts.With(data.dailyContentsCountFlags, key, value), OnChangedDailyContentFlag);

    public void ResetDailyContentDataIfCan()
    {
        if (!DailyReset.IsDue(data.nextResetDailyContentDataTimestamp)) return;
        data.nextResetDailyContentDataTimestamp = DailyReset.Next;
        Change(ref data.dailyContentsCountFlags, "{}", OnChangedDailyContentFlag);
    }

    /// <summary>Counts one more under a key, for good.</summary>
    public void AddCounter(string key) => data.dicCounter[key] = data.dicCounter.GetValueOrDefault(key) + 1;

    public Dictionary<string, int> GetDicCounter() => data.dicCounter;
}
