using System.Text.Json.Serialization;

namespace LadleLane.Game;

public enum eSeasonEventState
{
    Yet,
    InProgress,

    /// <summary>The last week: food earns nothing more, buying and claiming go on.</summary>
    Only_Purchase,

    After,
}

/// <summary>The player's part in one season event.</summary>
public sealed partial class USeasonEvent
{
    private const string FoodCounter = "food_count";

    private SeasonEventInfo? info;

    public eSeasonEventState currentState { get; set; }
    public string? event_uid { get; set; }

    /// <summary>The schedule that this progress belongs to.</summary>
    public string? hash { get; set; }

    public int level { get; set; }
    public int exp { get; set; }
    public DateTime start_time { get; set; }
    public DateTime expired_time { get; set; }
    public Dictionary<string, int> dict_counter { get; set; } = [];

    public event VoidDelegate? OnLevelUp;
    public event VoidDelegate? OnExpUp;
    public event VoidDelegate? OnStart;
    public event VoidDelegate? OnExpired;
    public event VoidDelegate? OnPurchaseSeasonShop;

    [JsonIgnore]
    public SeasonEventInfo? Info =>
        info ??= TableDataManager.dicSeasonEventInfo.GetValueOrDefault(event_uid ?? "");

    public void AddPurchasedSeasonShopId(string id)
    {
        AddCounter("shop_id_" + id, 1);
        OnPurchaseSeasonShop.Raise();
    }

    public int GetPurchasedCountByShopId(string id) => GetCounter("shop_id_" + id);

    public void AddFoodCounter(int count) => AddCounter(FoodCounter, count);

    public int GetFoodCount() => GetCounter(FoodCounter);

    private void AddCounter(string key, int count) => dict_counter[key] = GetCounter(key) + count;

    private int GetCounter(string key) => dict_counter.GetValueOrDefault(key);
}
