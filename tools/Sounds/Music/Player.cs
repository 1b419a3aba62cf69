namespace LadleLane.Tools.Sounds;

/// <summary>An instrument of the soundfont.</summary>
/// <param name="Program">Its number there, counted from 0.</param>
/// <param name="Volume">Measured, so that the same touch sounds equally loud on all.</param>
/// <param name="Pan">0 is left, 127 right.</param>
/// <param name="Rings">Seconds for which a string or bar rings on after its note. Breath and bow end with it, and swell.</param>
/// <param name="Drum">The key of a drum kit.</param>
/// <param name="Dark">How far its tone is closed, in cents: recordings made to be heard in a band are sharp by themselves.</param>
public sealed record Player(int Program, int Volume, int Pan, double Rings = 0, int Drum = 0, int Bank = 0, int Room = 45, int Dark = 0)
{
    public bool Breathes => Rings == 0 && Drum == 0;

    public static readonly Dictionary<string, Player> All = new()
    {
        ["koto"] = new(107, 104, 52, 0.9, Dark: 5000),
        ["shamisen"] = new(106, 125, 76, 0.5, Dark: 3800),
        ["guitar"] = new(24, 80, 82, 0.4, Dark: 2400),
        ["ukulele"] = new(24, 54, 84, 0.3, Bank: 8, Dark: 3000),
        ["harp"] = new(46, 81, 44, 1.2, Room: 60, Dark: 3000),
        ["piano"] = new(0, 85, 58, 0.5, Bank: 8, Dark: 1200),
        ["kalimba"] = new(108, 89, 72, 0.8, Dark: 2400),
        ["marimba"] = new(12, 87, 46, 0.4),
        ["vibraphone"] = new(11, 86, 48, 1, Room: 60),
        ["celesta"] = new(8, 90, 86, 0.9, Room: 60, Dark: 3000),
        ["musicbox"] = new(10, 127, 40, 0.9, Room: 60),
        ["pizzicato"] = new(45, 122, 80, 0.2, Dark: 2400),
        ["bass"] = new(32, 66, 64, 0.1, Room: 15),
        ["shakuhachi"] = new(77, 88, 60, Room: 70, Dark: 1800),
        ["flute"] = new(73, 78, 74, Room: 60, Dark: 2000),
        ["ocarina"] = new(79, 57, 54, Room: 60),
        ["recorder"] = new(74, 86, 50, Room: 55, Dark: 2400),
        ["clarinet"] = new(71, 84, 52, Room: 55, Dark: 2600),
        ["cello"] = new(42, 60, 50, Room: 60, Dark: 1800),
        ["strings"] = new(49, 64, 64, Room: 70, Dark: 2400),
        ["brush"] = new(40, 100, 64, Drum: 38, Room: 30, Dark: 1900),
        ["rim"] = new(40, 100, 64, Drum: 37, Room: 30, Dark: 1900),
        ["shaker"] = new(40, 100, 64, Drum: 82, Room: 30, Dark: 1900),
        ["maracas"] = new(40, 100, 64, Drum: 70, Room: 30, Dark: 1900),
        ["wood"] = new(40, 100, 64, Drum: 77, Room: 30, Dark: 1900),
        ["triangle"] = new(40, 100, 64, Drum: 80, Room: 30, Dark: 1900),
        ["bongo"] = new(40, 100, 64, Drum: 61, Room: 30, Dark: 1900),
    };
}
