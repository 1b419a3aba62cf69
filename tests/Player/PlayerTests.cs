using System.Globalization;

namespace LadleLane.Tests;

/// <summary>A new player on the morning of 1 June 2025, with just the items that the tests speak of.</summary>
public abstract class PlayerTests
{
    protected PlayerTests()
    {
        TestGame.Start("2025-06-01 10:00:00");
        TableDataManager.dicDefaultInfo = [];
        TableDataManager.dicLocalizeInfo = [];
        TableDataManager.dicGuideMissionInfo = [];
        TableDataManager.dicDailyMissionInfo = [];
        TableDataManager.dicAchievementInfo = [];
        TableDataManager.dicAllItemInfo = new()
        {
            ["gold"] = new() { ItemId = "gold" },
            ["gem"] = new() { ItemId = "gem" },
            ["candy"] = new() { ItemId = "candy", ItemType = (int)ItemType.CONSUME_ITEM },
        };
        UserData.InitAllUserBase();
    }

    protected static DateTime Time(string text) =>
        DateTime.Parse(text, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal);

    /// <summary>Moves the game's clock and runs what falls due every day.</summary>
    protected static void GoTo(string time)
    {
        Clocks.Reset(Time(time));
        UserData.Info.ResetDailyContentDataIfCan();
    }
}
