using System.Globalization;

namespace LadleLane.Tests;

internal static class TuningRules
{
    /// <summary>Zero would stop the street or open a screen at once.</summary>
    private static readonly string[] aboveZero =
        [
            "default_move_speed", "perfect_food", "sleep_mode_cool_time", "default_bait_cool_time", "fountain_coin_refill_time",
            "add_star_level", "offline_rate",
        ];

    /// <summary>A day in each one's unit. A start takes a longer wait for a clock that was wrong, and ends it.</summary>
    private static readonly Dictionary<string, int> longestWait = new()
    {
        ["fatcat_wait_food_time"] = 24,
        ["capture_cool_time"] = 24 * 60,
        ["default_bait_cool_time"] = 24 * 60,
        ["fountain_coin_refill_time"] = 24 * 60,
        ["riceball_game_coin_gain_time"] = 24 * 60 * 60,
        ["thiefmole_cool_time"] = 24 * 60 * 60,
    };

    private const string TooLarge = "is more than minutes, coins and percent come to here";

    public static void Run(Faults faults)
    {
        var tuning = faults.Of(TableDataManager.dicDefaultInfo)
            .Has([.. FixedNames.WholeNumbers, .. FixedNames.Decimals, .. FixedNames.ByArea])
            .Each("data", row => row.Data is [_, ..], "holds at least one value")
            .Each("data", row => !FixedNames.WholeNumbers.Contains(row.Id)
                || int.TryParse(row.Data[0], CultureInfo.InvariantCulture, out _), "is read as a whole number")
            .Each("data", row => !FixedNames.Decimals.Contains(row.Id) || Number(row) is not double.NaN, "is read as a number")
            .Each("data", row => !aboveZero.Contains(row.Id) || Number(row) > 0, "must be above 0")
            .Each("data", row => !longestWait.TryGetValue(row.Id, out var day) || Number(row) <= day, "can't be longer than a day")
            .Each("data", row => longestWait.ContainsKey(row.Id) || !IsLarge(row.Data, row.Id == "tuto_mail_gold" ? 100_000 : 1000),
                TooLarge)
            .Each("data", row => !FixedNames.Decimals.Contains(row.Id) || Math.Abs(Number(row)) >= 0.1, "is next to nothing")
            .Each("data", row => row.Id != "gold_ticket_rate" || Number(row) > -1, "would take gold away instead of giving it")
            .Each("data", row => !FixedNames.ByArea.Contains(row.Id) || row.Data.Any(entry => entry.StartsWith("-1_")),
                "lacks the value for all other areas, \"-1_...\"");
        tuning.Each("data", row => row.Id != "add_cooking_2level" || row.Data[0] == "100", "the second place opens at level 100")
            .Each("data", row => row.Id != "add_cooking_3level" || row.Data[0] == "200", "the third place opens at level 200");
        faults.Of(TableDataManager.dicRamenDefault).Each("data", row => !IsLarge(row.Data, 1000), TooLarge);
    }

    private static double Number(DefaultInfo row) => Number(row.Data[0]);

    private static double Number(string text) =>
        double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : double.NaN;

    /// <summary>A value for one area follows the area's number: "2_30".</summary>
    private static bool IsLarge(string[] values, int limit) => values.Any(value => Number(value.Split('_')[^1]) >= limit);
}
