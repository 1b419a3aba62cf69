using static LadleLane.Tools.Sounds.Instruments;
using static LadleLane.Tools.Sounds.Phrases;

namespace LadleLane.Tools.Sounds;

public static class TutorialSounds
{
    public static readonly Dictionary<string, Func<Track>> Effects = new()
    {
        ["SFX_Guide"] = () => new Track(0.3).Add(0, 0.1, Wood(700), 0.4).Add(0.08, 0.1, Wood(880), 0.35).Add(0.15, 0.1, Wood(790), 0.3),
        ["SFX_Unlocked"] = () => Notes(0.075, "G4", "C5", "E5", "G5").With(Notes(0.02, "C6", "E6"), 0.36),
    };
}
