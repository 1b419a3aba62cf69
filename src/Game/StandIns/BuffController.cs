namespace LadleLane.Game;

/// <summary>Stands in until upgrades give abilities: every formula gets its value without them.</summary>
public static class BuffController
{
    public static float GetTotalAbilityValue(string abilityId, float defaultValue = 0) => defaultValue;
}
