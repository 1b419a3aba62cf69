namespace LadleLane.Game;

/// <summary>Stands in for the table of all bonuses: it knows only what it is told.</summary>
public sealed class BuffController : SceneSingletonPersistent<BuffController>
{
    public Dictionary<string, float> buffStatus = [];

    public static bool Initialized => Instance is not null;

    public static float GetTotalAbilityValue(string abilityId, float defaultValue = 0) =>
        Instance?.buffStatus.GetValueOrDefault(abilityId, defaultValue) ?? defaultValue;

    public void Init()
    {
    }
}
