namespace LadleLane.Game;

/// <summary>
/// For whoever sets up sounds: an effect that is asked for ten times at once should be heard once, not ten times as loud.
/// </summary>
public static class SoundGroupController
{
    /// <summary>These may ring over themselves.</summary>
    private static readonly string[] listExclusion =
        ["SFX_Cooking01", "SFX_Deco_DanceStage", "SFX_Deco_MusicStation", "SFX_WindBand", "SFX_LevelUp"];

    /// <summary>Logs each effect that could overlap with itself, and limits it to one at a time.</summary>
    public static void ChangeVariationDialog(IEnumerable<SoundGroup> groups)
    {
        foreach (var group in groups.Where(group => group.Name.Contains("SFX") && !group.Alone && !listExclusion.Contains(group.Name)))
        {
            Log.Error($"{group.Name} : Is Not Dialog");
            group.Alone = true;
        }
    }
}
