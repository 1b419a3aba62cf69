namespace LadleLane.Game;

/// <summary>One record on the result card. A new one has its own colour and a trophy.</summary>
public sealed class RecordLine : Panel
{
    private readonly Label words = Words("words");
    private readonly Picture trophy = new("newRecord", "trophy") { Anchor = Anchor.Right, Size = new Vector2(100) };

    public RecordLine(string name, string sign) : base(name, Looks.Field)
    {
        Size = new Vector2(760, 136);
        Add(new Picture("sign", sign) { Anchor = Anchor.Left, Size = new Vector2(104), Offset = new Vector2(18, 0) });
        Add(words).Size = new Vector2(490, 110);
        Add(trophy).Offset = new Vector2(-16, 0);
    }

    public static Label Words(string name) => new(name) { Size = new Vector2(660, 76), LetterSize = 46, Align = TextAlign.Left };

    public void Show(Func<int, string> write, int reached, int best)
    {
        var isNew = reached > best;
        words.SetCatText(RamemMiniGameUtil.ColorFormatText(isNew ? Tone.Of("brick") : Tone.Ink, write(Math.Max(reached, best))));
        trophy.SetActive(isNew);
    }

    public void Award(float delay)
    {
        if (trophy.ActiveSelf) Stamp.Down(trophy, delay);
    }
}
