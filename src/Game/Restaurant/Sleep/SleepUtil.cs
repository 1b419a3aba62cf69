namespace LadleLane.Game;

/// <summary>What the restaurant has earned since the player went to sleep, in the order in which it first came in.</summary>
public static class SleepUtil
{
    private static readonly OrderedDictionary<string, double> dicTotalEarnCurrencyInSleep = [];

    public static event VoidDelegate? OnScrollItemLengthChanged, OnValueChanged;

    /// <summary>Gold and recipe points are always there, if only to say that there were none.</summary>
    public static void Init()
    {
        dicTotalEarnCurrencyInSleep.Clear();
        AddItem("gold", 0);
        AddItem("recipe_point", 0);
    }

    public static void AddItem(string itemId, int amount) => AddItem(itemId, (double)amount);

    public static void AddItem(string itemId, double amount)
    {
        if (dicTotalEarnCurrencyInSleep.TryAdd(itemId, amount)) OnScrollItemLengthChanged?.Invoke();
        else dicTotalEarnCurrencyInSleep[itemId] += amount;
        OnValueChanged?.Invoke();
    }

    public static int GetItemsCount() => dicTotalEarnCurrencyInSleep.Count;

    public static (string ItemId, double Amount) GetItemInfoByIndex(int idx)
    {
        if (idx < 0 || idx >= GetItemsCount()) return ("gem", 0);
        var (itemId, amount) = dicTotalEarnCurrencyInSleep.GetAt(idx);
        return (itemId, amount);
    }

    public static double GetItemAmountByItemID(string itemId) => dicTotalEarnCurrencyInSleep.GetValueOrDefault(itemId);

    [FreshStart]
    public static void Reset()
    {
        dicTotalEarnCurrencyInSleep.Clear();
        OnScrollItemLengthChanged = null;
        OnValueChanged = null;
    }
}
