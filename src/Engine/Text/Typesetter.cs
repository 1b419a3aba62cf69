namespace LadleLane.Engine;

/// <summary>Keeps shaped texts, because lists and counters show the same ones again and again.</summary>
internal static class Typesetter
{
    private const int Kept = 1500;
    private static readonly Dictionary<(string Text, string Font), ShapedText> shaped = [];

    public static ShapedText Shape(string text, string font)
    {
        if (shaped.TryGetValue((text, font), out var known)) return known;
        if (shaped.Count >= Kept) shaped.Clear();
        return shaped[(text, font)] = new ShapedText(text, font);
    }

    public static void Reset()
    {
        shaped.Clear();
        TextBlock.Reset();
    }
}
