using static LadleLane.Tools.Sounds.Instruments;

namespace LadleLane.Tools.Sounds;

/// <summary>Heard hundreds of times a day, so they are short and stay behind the tap that they follow.</summary>
public static class ScreenSounds
{
    public static readonly Dictionary<string, Func<Track>> Effects = new()
    {
        ["Screen_Card"] = () => Paper(0.16, 500, 2200).Add(0.09, 0.3, Mallet(Pitch("G4")), 0.35),
        ["Screen_Close"] = () => Paper(0.13, 350, 1500).Add(0.05, 0.25, Mallet(Pitch("C4")), 0.3),
        ["Screen_Star"] = () => Phrases.Notes(0.07, "C6", "E6", "G6", "C7"),
        ["Screen_Tab"] = () => Paper(0.1, 900, 3000),
        ["Screen_On"] = () => Pair("E5", "A5", 0.06),
        ["Screen_Off"] = () => Pair("A5", "E5", 0.06),
        ["Screen_Refusal"] = () => Pair("E4", "C4", 0.11),
        ["Outfit_On"] = () => Paper(0.22, 700, 3000).With(Phrases.Notes(0.06, "G5", "C6"), 0.14),
        ["Outfit_Off"] = () => Paper(0.26, 400, 1800),
    };

    private static Track Paper(double length, double low, double high) =>
        new Track(0.4).Add(0, length, Noise(low, high).Shaped(t => Math.Pow(Math.Sin(Math.PI * t / length), 2)), 0.5);

    private static Track Pair(string first, string second, double apart) =>
        new Track(0.45).Add(0, 0.2, Mallet(Pitch(first)), 0.6).Add(apart, 0.3, Mallet(Pitch(second)), 0.6);
}
