namespace LadleLane.Game;

/// <summary>The band over a card's upper edge that carries its title.</summary>
public sealed class TitleRibbon : Panel
{
    private const float Height = 130;

    private readonly Label title = new("Title")
    {
        Anchor = Anchor.Fill,
        Size = new Vector2(-70, -30),
        Offset = new Vector2(0, -4),
        LetterSize = 52,
        Wraps = false,
        Colour = Tone.White,
        Edge = Tone.Of("maroon"),
    };

    public TitleRibbon(float width) : base("Ribbon", Looks.Ribbon)
    {
        Anchor = Anchor.Top.WithPivot(0.5f, 0.5f);
        Offset = new Vector2(0, -6);
        Width = width;
        Add(title);
    }

    public float Width { set => Size = new Vector2(value, Height); }

    /// <summary>The id of a text, or a ready one.</summary>
    public string Title { get => title.Text; set => title.Localise(value); }
}
