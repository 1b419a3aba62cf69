namespace LadleLane.Game;

/// <summary>One thing on a shelf of the event's stall: its picture, a note and its price.</summary>
public class StallCell : Panel
{
    public static readonly Vector2 CellSize = new(300, 350);

    public StallCell(string name) : base(name, Looks.Cell)
    {
        Tile = Add(new GoodsTile("tile", 156) { Anchor = Anchor.Top, Offset = new Vector2(0, 20) });
        Note = Add(new Label("note")
        {
            Anchor = Anchor.Top, Size = new Vector2(270, 48), Offset = new Vector2(0, 180), LetterSize = 32, Wraps = false,
        });
        Button = Add(new TextButton("buyBtn", "") { Anchor = Anchor.Bottom, Size = new Vector2(264, 100), Offset = new Vector2(0, -20) });
        Button.LetterSize = 40;
    }

    public GoodsTile Tile { get; }

    public Label Note { get; }

    public TextButton Button { get; }

    public void ShowCount(int count, int limit) =>
        Note.SetCatText($"<color=#{Palette.Of("marigold"):x6}>{count}</color><color=#{Palette.Of("peat"):x6}>/{limit}</color>");
}
