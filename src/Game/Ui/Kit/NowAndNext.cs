namespace LadleLane.Game;

/// <summary>What something is worth at its level, and what it would be worth at the next.</summary>
public sealed class NowAndNext : Panel
{
    private readonly Label currentLevelText, currentGoldText, nextLevelText, nextGoldText;

    public NowAndNext(string name = "levels", float width = 800) : base(name, Looks.Field)
    {
        Size = new Vector2(width, 150);
        (currentLevelText, currentGoldText) = Side("current", Anchor.Left, width, Tone.Ink);
        Add(new Picture("arrow", "arrow_next") { Size = new Vector2(56) });
        (nextLevelText, nextGoldText) = Side("next", Anchor.Right, width, Tone.Of("3F7A34"));
    }

    public void Show(int level, Func<int, string> worth)
    {
        currentLevelText.SetCatText($"Lv. {level}");
        nextLevelText.SetCatText($"Lv. {level + 1}");
        currentGoldText.SetCatText(worth(level));
        nextGoldText.SetCatText(worth(level + 1));
    }

    private (Label Level, Label Gold) Side(string name, Anchor side, float width, SkiaSharp.SKColor colour)
    {
        var column = Add(new Column(name) { Anchor = side, Size = new Vector2(width / 2 - 50, 130), Offset = new Vector2(side == Anchor.Left ? 16 : -16, 0), Stretch = true });
        return (column.Add(new Label(name + "LevelText") { LetterSize = 36, Colour = Tone.Of("8A5A3C"), Wraps = false }),
            column.Add(new Label(name + "GoldText") { LetterSize = 50, Colour = colour, Wraps = false }));
    }
}
