using static LadleLane.Tools.Sounds.Phrases;

namespace LadleLane.Tools.Sounds;

/// <summary>What the stage and the gramophone play for a guest that comes to listen, nearly as long as it stays.</summary>
public static class DecorationSounds
{
    public static readonly Dictionary<string, Func<Track>> Effects = new()
    {
        // Six notes to a round of the dancer's clip.
        ["SFX_Deco_DanceStage"] = () => Notes(0.16, [
                "C5", "C5", "E5", "G5", "E5", "G5", "A5", "G5", "E5", "D5", "E5", "C5",
                "E5", "E5", "G5", "C6", "A5", "G5", "A5", "C6", "A5", "G5", "E5", "D5",
                "C5", "C5", "E5", "G5", "E5", "G5", "A5", "G5", "E5", "D5", "C5", "C5"])
            .With(Steps(48), 0),
        ["SFX_Deco_MusicStation"] = () => Notes(0.3, [
                "E5", "G5", "C6", "A5", "G5", "E5", "D5", "E5", "G5",
                "A5", "C6", "D6", "C6", "A5", "G5", "E5", "D5", "C5"])
            .With(Notes(0.9, "C4", "A3", "G3", "A3", "G3", "C4"), 0),
    };
}
