using System.Globalization;

namespace LadleLane.Game;

/// <summary>The draw of the owner cat's belongings.</summary>
public static class GachaUtil
{
    public const string FilmsToday = "gacha_one_ads";

    private const int FirstTutorial = 31000, FirstCount = 10;
    private const string FirstPrize = "acc001";

    public static int MaxDailyAdsCount => DefaultUtil.GetDefaultIntValue("gacha_ads_count");

    public static int Gacha1DiaPrice => DefaultUtil.GetDefaultIntValue("gacha_1_dia_cost");

    public static int Gacha3DiaPrice => DefaultUtil.GetDefaultIntValue("gacha_3_dia_cost");

    public static int DailyAdsCount => UserData.Info.GetDailyContentsCount(FilmsToday);

    public static bool PlayingFirstTutorial =>
        TutorialProcessor.CurrTutorialInfo?.Id == FirstTutorial && TutorialProcessor.CurrSequenceInfo?.Id is 31000 or 31001;

    private static IEnumerable<BelongingsGachaInfo> Rows => TableDataManager.dicBelongingsGachaInfo.Values;

    private static int TotalWeight => Rows.Sum(row => row.Weighted);

    public static int GetAdsFreeGachaCount() => MaxDailyAdsCount - DailyAdsCount;

    public static BelongingsGachaInfo? GetRandomByWeighted() => WeightedDraw.Pick(Rows, row => row.Weighted);

    /// <summary>Draws and grants at once.</summary>
    public static List<(string itemId, int count)> ClaimRandomGacha(int count)
    {
        var prizes = count == 1 && PlayingFirstTutorial ? [(FirstPrize, FirstCount)] : Draw(count);
        Deeds.Report(MissionType.EquipmentGacha, count);
        foreach (var (itemId, copies) in prizes) UserData.Equipment.UpsertNewItem(itemId, copies, 0);
        return prizes;
    }

    public static GachaItemType TypeOf(string itemId) =>
        itemId.Contains("hat") ? GachaItemType.HAT
        : itemId.Contains("skin") ? GachaItemType.SKIN
        : itemId.Contains("acc") ? GachaItemType.ACC
        : throw new ArgumentException(itemId + " 타입을 알 수 없음.");

    /// <summary>Such as "16.67%"; empty for what can't be drawn.</summary>
    public static string GetGachaProbabilityString(string itemId) => Rows.FirstOrDefault(row => row.ItemId == itemId) is { } found
        ? (found.Weighted * 100f / TotalWeight).ToString("0.##", CultureInfo.InvariantCulture) + "%"
        : "";

    /// <summary>The likeliest first.</summary>
    public static List<BelongingsInfo> GetPrizes(int equipmentType) =>
    [
        .. Rows.OrderBy(row => row.Weighted).Reverse()
            .Select(row => UserEquipment.RowOf(row.ItemId)).OfType<BelongingsInfo>()
            .Where(belonging => belonging.EquipmentType == equipmentType),
    ];

    private static List<(string itemId, int count)> Draw(int count) =>
    [
        .. Enumerable.Range(0, Math.Max(0, count)).Select(_ => GetRandomByWeighted()).OfType<BelongingsGachaInfo>()
            .Select(row => (row.ItemId, Chance.Range(row.MinCount, row.MaxCount + 1))),
    ];
}
