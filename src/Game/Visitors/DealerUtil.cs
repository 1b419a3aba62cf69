namespace LadleLane.Game;

public static partial class DealerUtil
{
    public static DealerInfo? GetDealerInfo(int idx) =>
        TableDataManager.dicDealerInfo.Values.FirstOrDefault(row => row.Index == idx);

    /// <summary>So many goods of a type, in any order; all of them when there are fewer.</summary>
    public static List<DealerInfo> GetRandomDealerInfo(int type, int count) =>
        [.. TableDataManager.dicDealerInfo.Values.Where(row => row.Type == type).ToList().ShuffleEx().Take(count)];
}
