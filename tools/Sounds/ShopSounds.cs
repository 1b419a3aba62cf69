using static LadleLane.Tools.Sounds.Instruments;
using static LadleLane.Tools.Sounds.Phrases;

namespace LadleLane.Tools.Sounds;

/// <summary>The lucky drum.</summary>
public static class ShopSounds
{
    public static readonly Dictionary<string, Func<Track>> Effects = new()
    {
        ["SFX_Gacha_Start"] = Rattle,
        ["SFX_Gacha_Drop"] = () => new Track(0.8).Add(0, 0.3, Drum(150), 0.8).Add(0, 0.15, Wood(520), 0.6).Add(0.4, 0.15, Wood(620), 0.3),
        ["SFX_Gacha_ItemOpen"] = HandBell,
    };

    /// <summary>Balls tumble ever faster under a rising scale; then the drum stops short and a cat flies.</summary>
    private static Track Rattle()
    {
        const double stop = 3.2;
        var track = new Track(4.2);
        for (var i = 1; i < 70; i++)
            track.Add(stop * Math.Sqrt(i / 70.0), 0.08, Wood(480 + i * 137 % 420), 0.12 + i * 0.003, i % 3 * 0.3 - 0.3);
        string[] scale = ["C4", "E4", "G4", "D4", "F4", "A4", "E4", "G4", "C5", "G4", "C5", "E5", "C5", "E5", "G5", "B5"];
        for (var i = 0; i < scale.Length; i++) track.Add(stop * Math.Pow(i / 16.0, 0.7), 0.5, Mallet(Pitch(scale[i])), 0.4);
        track.Add(stop, 0.4, Drum(95), 0.9);
        return track.Add(stop + 0.1, 0.5, t => Math.Sin(Math.Tau * (500 + 700 * t) * t) * Math.Sin(t / 0.5 * Math.PI), 0.2);
    }

    /// <summary>At a fair, a win is rung in.</summary>
    private static Track HandBell()
    {
        var track = new Track(1.6).Add(0, 0.12, Wood(760), 0.7);
        for (var i = 0; i < 6; i++) track.Add(0.04 + i * 0.1, 0.8, Bell(Pitch(i % 2 == 0 ? "G6" : "E6")), 0.35 - i * 0.03);
        return track.With(Notes(0.08, "C5", "E5", "G5", "C6"), 0.05);
    }
}
