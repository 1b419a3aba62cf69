namespace LadleLane.Game;

/// <summary>How much bait the player can hold, and how fast it comes back.</summary>
public static class Bait
{
    public static int Most => DefaultUtil.GetDefaultIntValue("default_bait_count") + Ability("fishing_bait_limit");

    /// <summary>How many minutes the next one takes.</summary>
    public static int Minutes => DefaultUtil.GetDefaultIntValue("default_bait_cool_time") - Ability("fishing_bait_charging_speed");

    private static int Ability(string id) => (int)MathF.Ceiling(BuffController.GetTotalAbilityValue(id));
}
