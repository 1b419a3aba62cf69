namespace LadleLane.Game;

public static partial class FishingUtil
{
    public static int GetUserMaxBaitCount() =>
        DefaultUtil.GetDefaultIntValue("default_bait_count") + Ability("fishing_bait_limit");

    /// <summary>How many minutes the next bait takes.</summary>
    public static int GetUserBaitIncreaseCoolTime() =>
        DefaultUtil.GetDefaultIntValue("default_bait_cool_time") - Ability("fishing_bait_charging_speed");

    private static int Ability(string id) => (int)MathF.Ceiling(BuffController.GetTotalAbilityValue(id));
}
