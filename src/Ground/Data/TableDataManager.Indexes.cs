using System.Globalization;

namespace LadleLane.Game;

public static partial class TableDataManager
{
    public static Dictionary<int, DecoInfo> dicDecoInfoByIndex { get; set; } = null!;
    public static Dictionary<string, DecoInfo> dicDecoInfoByItemId { get; set; } = null!;
    public static Dictionary<string, List<DecoInfo>> dicDecoInfoByAbilityId { get; set; } = null!;
    public static Dictionary<string, List<FishingResearchInfo>> dicFishingResearchInfoByAbilityId { get; set; } = null!;
    public static Dictionary<string, List<RecipeResearch>> dicRecipeResearchInfoByAbilityId { get; set; } = null!;
    public static Dictionary<string, List<BelongingsInfo>> dicBelongingsInfoByAbilityId { get; set; } = null!;
    public static Dictionary<string, List<FriendsInfo>> dicFriendsInfoByAbilityId { get; set; } = null!;
    public static Dictionary<int, List<PassDataInfo>> dicPassDataInfoByGroupId { get; set; } = null!;

    /// <summary>By group, then category, then the row's id as a number.</summary>
    public static Dictionary<int, Dictionary<int, Dictionary<int, SeasonEventAttendanceData>>>
        dicSeasonEventAttendanceDataByGroupCategoryId
    { get; set; } = null!;

    /// <summary>Builds the indexes anew from the rows.</summary>
    public static Task TidyDict()
    {
        dicDecoInfoByIndex = First(dicDecoInfo, deco => deco.Index);
        dicDecoInfoByItemId = First(dicDecoInfo, deco => deco.ItemId);
        dicDecoInfoByAbilityId = Lists(dicDecoInfo, deco => deco.AbilityId);
        dicFishingResearchInfoByAbilityId = Lists(dicFishingResearchInfo, node => node.AbilityId);
        dicRecipeResearchInfoByAbilityId = Lists(dicRecipeResearchInfo, recipe => recipe.AbilityId);
        dicBelongingsInfoByAbilityId = Lists(dicBelongingsInfo, belonging => belonging.AbilityId);
        dicFriendsInfoByAbilityId = Lists(dicFriendsInfo, friend => friend.AbilityId);
        dicPassDataInfoByGroupId = Lists(dicPassDataInfo, step => step.GroupId);
        dicSeasonEventAttendanceDataByGroupCategoryId = AttendanceDays();
        return Task.CompletedTask;
    }

    private static Dictionary<TKey, T> First<TKey, T>(Table<T> table, Func<T, TKey> keyOf) where TKey : notnull where T : class
    {
        var index = new Dictionary<TKey, T>();
        foreach (var (row, key) in Keyed(table, keyOf)) index.TryAdd(key, row);
        return index;
    }

    private static Dictionary<TKey, List<T>> Lists<TKey, T>(Table<T> table, Func<T, TKey> keyOf) where TKey : notnull where T : class
    {
        var index = new Dictionary<TKey, List<T>>();
        foreach (var (row, key) in Keyed(table, keyOf))
            if (index.TryGetValue(key, out var rows)) rows.Add(row);
            else index[key] = [row];
        return index;
    }

    /// <summary>A row without the text that it is looked up by would never be found: better to say so at once.</summary>
    private static IEnumerable<(T Row, TKey Key)> Keyed<TKey, T>(Table<T> table, Func<T, TKey> keyOf) where T : class
    {
        foreach (var (key, row) in table)
            yield return (row, keyOf(row) ?? throw new TableException(typeof(T).Name + ".json", $"lacks an id in row \"{key}\""));
    }

    private static Dictionary<int, Dictionary<int, Dictionary<int, SeasonEventAttendanceData>>> AttendanceDays()
    {
        var groups = new Dictionary<int, Dictionary<int, Dictionary<int, SeasonEventAttendanceData>>>();
        foreach (var day in dicSeasonEventAttendanceData.Values)
        {
            if (!int.TryParse(day.Id, NumberStyles.None, CultureInfo.InvariantCulture, out var id))
                throw new TableException(nameof(SeasonEventAttendanceData) + ".json", $"has a day whose id \"{day.Id}\" is no number");
            if (!groups.TryGetValue(day.GroupId, out var categories)) groups[day.GroupId] = categories = [];
            if (!categories.TryGetValue(day.Category, out var days)) categories[day.Category] = days = [];
            days.TryAdd(id, day);
        }
        return groups;
    }
}
