namespace LadleLane.Tools.Sounds;

/// <summary>The pieces that play on the lane.</summary>
public static class Music
{
    private static readonly Dictionary<string, string[]> lane = new()
    {
        ["A"] =
        [
            "F | A4 . C5 . D5 C5 A4 .", "G | G4 . B4 . D5 - B4 G4", "Em | G4 . B4 . E5 D5 B4 .", "Am | C5 - - . A4 . . .",
            "F | A4 . C5 . F5 E5 C5 .", "G | D5 - . B4 . G4 A4 B4", "C | C5 - . G4 . E4 G4 .", "C | C5 - - - . . . .",
        ],
        ["B"] =
        [
            "Am | E5 - . D5 C5 . A4 .", "Em | B4 - . G4 . . E4 .", "F | A4 . C5 . F5 . E5 C5", "C | G4 - - . . . E5 .",
            "Dm | F5 - . E5 D5 . A4 .", "G | B4 . D5 . G5 . F5 D5", "C | E5 - - . C5 . G4 .", "G | D5 - - . B4 . . .",
        ],
        ["C"] =
        [
            "F | C5 - - A4 . . F4 .", "Fm | C5 - - G#4 . . F4 .", "C | G4 . C5 . E5 - - .", "Am | E5 . D5 . C5 - - .",
            "Dm | D5 . F5 . A5 - . F5", "G | G5 . F5 . D5 . B4 .", "C | C5 . E5 . G5 - E5 .", "G | D5 - . . G4 . A4 B4",
        ],
    };

    private static readonly Dictionary<string, string[]> title = new()
    {
        ["A"] =
        [
            "C | E5 - . G5 - . C5 .", "Am | C5 - . E5 - . A4 .", "F | A4 . C5 . F5 - . E5", "G | D5 - - - . . . .",
            "C | E5 - . G5 - . C5 .", "E | B4 - . E5 - . G#4 .", "Am | A4 . C5 . E5 - D5 C5", "D | D5 - - - . . . .",
        ],
        ["B"] =
        [
            "F | A4 - . C5 . . F5 .", "G | G5 - . F5 . . D5 .", "Em | E5 - . D5 . . B4 .", "Am | C5 - - - . . . .",
            "Dm | D5 . F5 . A5 - . .", "G | G5 . F5 . D5 - . .", "C | C5 - - - . G4 . .", "G | B4 - - - . . . .",
        ],
    };

    public static Track Lane() => new Tune(94, lane).Play("A-", "Am", "Amb", "Bw", "Am", "C-b", "Bmb", "Aw");

    public static Track Title() => new Tune(78, title).Play("A-b", "B-b", "Ab", "Bw");
}
