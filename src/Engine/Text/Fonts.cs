using System.Text;

namespace LadleLane.Engine;

/// <summary>The game's letters. A text starts with one face, and what that lacks comes from the next that has it.</summary>
public static class Fonts
{
    public const string Round = "ChironGoRound", Japanese = "MPlusRounded", Thai = "Mali", Hindi = "Baloo2";

    private static readonly string[] order = [Round, Thai, Hindi, Japanese];
    private static readonly Dictionary<(string, int), FontFace> found = [];

    /// <summary>Without its letters the game still runs, as tests of rules do: texts take room and show nothing.</summary>
    public static bool AreHere => Assets.Has<FontFace>(Round) && Assets.Load<FontFace>(Round) is not null;

    /// <summary>The face that writes a character when a text starts with the given one.</summary>
    public static FontFace FaceFor(int character, string first)
    {
        if (found.TryGetValue((first, character), out var known)) return known;
        return found[(first, character)] = Choose(character, first);
    }

    /// <summary>The characters that no font can write, each once. A blank of any width is made from the usual one.</summary>
    public static string Missing(string text)
    {
        var missing = new StringBuilder();
        foreach (var rune in text.EnumerateRunes())
            if (!CanWrite(rune) && !missing.ToString().Contains(rune.ToString()))
                missing.Append(rune);
        return missing.ToString();
    }

    internal static void RegisterKind() => Assets.Register("fonts", FontFace.Read);

    internal static void Reset() => found.Clear();

    /// <summary>Control characters, which have no glyph.</summary>
    internal static bool IsUnseen(int character) => character is < ' ' or 0x200B or 0x200C or 0x200D or 0x2060 or 0xFEFF or 0xFE0F;

    private static bool CanWrite(Rune rune) =>
        IsUnseen(rune.Value) || Rune.IsWhiteSpace(rune) || order.Any(name => Face(name).Has(rune.Value));

    private static FontFace Choose(int character, string first)
    {
        var start = Face(first);
        if (start.Has(character)) return start.For(character);
        foreach (var name in order)
            if (Face(name).Has(character)) return Face(name);
        return start;
    }

    private static FontFace Face(string name) => Assets.Load<FontFace>(name) ?? Assets.Load<FontFace>(Round)!;
}
