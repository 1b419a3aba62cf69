namespace LadleLane.Game;

public static class Letters
{
    /// <summary>One line of white letters with a dark edge, which can be read on any stage.</summary>
    public static Label Edged(string name, float size, string edge = "night") =>
        new(name) { LetterSize = size, Colour = Tone.White, Edge = Tone.Of(edge).Shade(-0.25f), Wraps = false };
}
