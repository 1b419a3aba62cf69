namespace LadleLane.Game;

/// <summary>What the restaurant has earned since the player went to sleep, in the order in which it first came in.</summary>
public static class SleepUtil
{
    private static readonly Dictionary<string, double> dicTotalEarnCurrencyInSleep = [];
    private static readonly List<string> itemNames = [];

    public static event VoidDelegate? OnScrollItemLengthChanged, OnValueChanged;

    /// <summary>Gold and recipe points are always there, if only to say that there were none.</summary>
    public static void Init()
    {
        dicTotalEarnCurrencyInSleep.Clear();
        itemNames.Clear();
        AddItem("gold", 0);
        AddItem("recipe_point", 0);
    }

    public static void AddItem(string itemId, int amount) => AddItem(itemId, (double)amount);

    public static void AddItem(string itemId, double amount)
    {
        if (dicTotalEarnCurrencyInSleep.TryAdd(itemId, amount))
        {
            itemNames.Add(itemId);
            OnScrollItemLengthChanged?.Invoke();
        }
        else dicTotalEarnCurrencyInSleep[itemId] += amount;
        OnValueChanged?.Invoke();
    }

    public static int GetItemsCount() => itemNames.Count;

    public static (string ItemId, double Amount) GetItemInfoByIndex(int idx) =>
        idx >= 0 && idx < itemNames.Count ? (itemNames[idx], GetItemAmountByItemID(itemNames[idx])) : ("gem", 0);

    public static double GetItemAmountByItemID(string itemId) => dicTotalEarnCurrencyInSleep.GetValueOrDefault(itemId);

    [FreshStart]
    public static void Reset()
    {
        dicTotalEarnCurrencyInSleep.Clear();
        itemNames.Clear();
        OnScrollItemLengthChanged = null;
        OnValueChanged = null;
    }
}
