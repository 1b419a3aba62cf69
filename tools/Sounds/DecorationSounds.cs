using static LadleLane.Tools.Sounds.Phrases;

namespace LadleLane.Tools.Sounds;

/// <summary>What the stage and the gramophone play for a guest that comes to listen.</summary>
public static class DecorationSounds
{
    public static readonly Dictionary<string, Func<Track>> Effects = new()
    {
        ["SFX_Deco_DanceStage"] = () => Notes(0.16, "C5", "C5", "E5", "G5", "E5", "G5", "A5", "G5", "E5", "D5", "E5", "C5")
            .With(Steps(16), 0),
        ["SFX_Deco_MusicStation"] = () => Notes(0.3, "E5", "G5", "C6", "B5", "A5", "G5", "E5", "D5", "C5")
            .With(Notes(0.9, "C4", "G3", "C4"), 0),
    };
}
