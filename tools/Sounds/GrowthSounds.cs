using static LadleLane.Tools.Sounds.Phrases;

namespace LadleLane.Tools.Sounds;

/// <summary>Blessings and new things to wear.</summary>
public static class GrowthSounds
{
    public static readonly Dictionary<string, Func<Track>> Effects = new()
    {
        ["SFX_Activate_Bless"] = () => Notes(0.22, "D4", "A4").With(Notes(0.055, "D5", "E5", "A5", "B5", "D6", "E6", "A6"), 0.4),
        ["SFX_Get_Belongings"] = () => Notes(0.09, "G4", "C5", "E5", "G5").With(Notes(0.02, "E5", "G5", "C6"), 0.45).With(Meow(), 0.8),
    };
}
