using static LadleLane.Tools.Sounds.Phrases;

namespace LadleLane.Tools.Sounds;

/// <summary>What the stage and the gramophone play for a guest that comes to listen, nearly as long as it stays.</summary>
public static class DecorationSounds
{
    public static readonly Dictionary<string, Func<Track>> Effects = new()
    {
        ["SFX_Deco_DanceStage"] = () => Dance("C5 C5 E5 G5 E5 G5 A5 G5 E5 D5 E5 C5", "E5 E5 G5 C6 A5 G5 A5 C6 A5 G5 E5 D5"),
        ["SFX_Deco_DanceStage_2"] = () => Dance("G5 E5 G5 A5 G5 E5 D5 E5 G5 E5 D5 C5", "A5 C6 A5 G5 A5 G5 E5 G5 E5 D5 E5 G5"),
        ["SFX_Deco_DanceStage_3"] = () => Dance("E5 D5 C5 D5 E5 E5 G5 A5 C6 A5 G5 G5", "C6 C6 D6 C6 A5 G5 A5 A5 C6 A5 G5 E5"),
        ["SFX_Deco_MusicStation"] = () => Waltz("E5 G5 C6 A5 G5 E5 D5 E5 G5 A5 C6 D6 C6 A5 G5 E5 D5 C5"),
        ["SFX_Deco_MusicStation_2"] = () => Waltz("G5 E5 G5 C6 A5 C6 D6 C6 A5 G5 A5 G5 E5 D5 E5 G5 E5 C5"),
        ["SFX_Deco_MusicStation_3"] = () => Waltz("C5 E5 G5 A5 G5 E5 G5 A5 C6 E6 D6 C6 A5 C6 A5 G5 E5 C5"),
    };

    /// <summary>Six notes to a round of the dancer's clip. The first line comes back at the end.</summary>
    private static Track Dance(string first, string second) => Notes(0.16, $"{first} {second} {first}".Split(' ')).With(Steps(48), 0);

    private static Track Waltz(string tune) => Notes(0.3, tune.Split(' ')).With(Notes(0.9, "C4", "A3", "G3", "A3", "G3", "C4"), 0);
}
