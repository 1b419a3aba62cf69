using System.Text.Json.Serialization;

namespace LadleLane.Game;

/// <summary>One purchase of a shop package.</summary>
public sealed class UPurchaseData
{
    public UPurchaseData()
    {
    }

    public UPurchaseData(PurchasedDataSchema schema)
    {
        shop_idx = schema.ShopIdx;
        count = schema.Count;
        purchase_date = schema.PurchaseDate;
    }

    public string shop_idx { get; set; } = "";
    public int count { get; set; }
    public DateTime purchase_date { get; set; }

    [JsonIgnore] public ShopPackageInfo? Info => ShopUtil.GetShopPackageInfo(shop_idx);
}

/// <summary>How long a monthly package runs.</summary>
public sealed class UMonthlyData
{
    public UMonthlyData()
    {
    }

    public UMonthlyData(MonthlyPassSchema schema)
    {
        shop_idx = schema.ShopIdx;
        start_time = schema.StartTime;
        end_time = schema.EndTime;
    }

    public string shop_idx { get; set; } = "";
    public DateTime start_time { get; set; }
    public DateTime end_time { get; set; }

    /// <summary>Below zero once it is over.</summary>
    public TimeSpan RemainTime => end_time - TimeUtil.Now;

    /// <summary>The last day is paid for whole, also for who comes later on it than the hour of the purchase.</summary>
    [JsonIgnore] public bool DeliversToday => TimeUtil.Now.Date <= end_time.Date;
}

/// <summary>How the purchases stand in the save. The lists are nested JSON texts.</summary>
public sealed class UShopGroup
{
    public bool ad_skip { get; set; }
    public string purchases { get; set; } = "";
    public string monthlies { get; set; } = "";

    /// <summary>Store orders whose goods the player has.</summary>
    public List<string> orders { get; set; } = [];
}
