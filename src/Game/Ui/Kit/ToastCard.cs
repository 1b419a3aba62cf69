namespace LadleLane.Game;

/// <summary>A short message that asks for nothing.</summary>
public sealed class ToastCard : Panel
{
    private static readonly PanelLook look = new(Tone.Of("night").WithAlpha(236), 44) { Shadow = 18 };

    public ToastCard(string name = "Toast") : base(name, look)
    {
        Size = new Vector2(780, 130);
        BlocksPresses = false;
        Text = Add(new Label("Text")
        {
            Anchor = Anchor.Fill,
            Size = new Vector2(-80, -24),
            LetterSize = 42,
            Colour = Tone.Cream,
        });
    }

    public Label Text { get; }
}
