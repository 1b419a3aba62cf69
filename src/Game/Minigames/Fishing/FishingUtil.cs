namespace LadleLane.Game;

/// <summary>The rules of fishing: which fish there are to catch, and how many.</summary>
public static partial class FishingUtil
{
    /// <summary>Every level of skill that was researched brings the fish of the next grade into the water.</summary>
    public static int Grade => Nodes.Where(node => node.AbilityId == "fishing_skill").Sum(node => LevelOf(node.Index));

    public static FishInfo? GetFishInfoData(int id) => TableDataManager.dicFishInfo.GetValueOrDefault(id.ToString());

    public static List<FishInfo> GetFishAll() => [.. TableDataManager.dicFishInfo.Values];

    public static List<FishInfo> GetFishList() => GetFishListWithGrade(Grade);

    public static List<FishInfo> GetFishListWithGrade(int grade) => GetFishAll().FindAll(fish => fish.Grade <= grade);

    public static int GetMaxCatchFishingCount() => DefaultUtil.GetDefaultIntValue("default_needle_count") + Ability("fishing_needle");

    public static List<FishInfo> GetPickUpFishingWithUserFishingData(int count)
    {
        var kinds = GetFishList();
        var total = kinds.Sum(fish => fish.WeightNumber);
        return kinds.Count == 0 ? [] : [.. Enumerable.Range(0, Math.Max(0, count)).Select(_ => Pick(kinds, Chance.Range(0, total)))];
    }

    /// <summary>The first kind at which the weights so far reach the roll.</summary>
    public static FishInfo Pick(List<FishInfo> kinds, float roll) => WeightedDraw.At(kinds, fish => fish.WeightNumber, roll) ?? kinds[^1];
}
