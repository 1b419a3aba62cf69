namespace LadleLane.Game;

/// <summary>Which parts of the street are open. They open one after another.</summary>
public static class AreaUtil
{
    private static int? _maxAreaLevel;

    public static bool IsAllOpen => UserData.Info.AreaLevel >= GetMaxAreaLevel();

    public static bool HasUnlocked(int area) => UserData.Info.AreaLevel >= area;

    public static bool IsLocked(int area) => !HasUnlocked(area);

    public static ExtendInfo? GetAreaExtendInfo(int id) => TableDataManager.dicExtendInfo.GetValueOrDefault(id.ToString());

    public static int GetMaxAreaLevel() =>
        _maxAreaLevel ??= TableDataManager.dicExtendInfo.Values.Select(row => row.ExtendId).DefaultIfEmpty().Max();

    /// <summary>Left, right, top and bottom at camera size 6; none leaves the camera free.</summary>
    public static float[]? GetCameraMaxArea(int area) => GetAreaExtendInfo(area)?.MaxCameraArea;

    [FreshStart]
    public static void Reset() => _maxAreaLevel = null;
}
