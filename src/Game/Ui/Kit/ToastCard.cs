namespace LadleLane.Game;

/// <summary>A short message that asks for nothing. It fits between the buttons at the sides of a narrow window.</summary>
public sealed class ToastCard : Panel
{
    private static readonly PanelLook look = new(Tone.Of("night").WithAlpha(236), 44) { Shadow = 18 };

    public ToastCard(string name = "Toast") : base(name, look)
    {
        Size = new Vector2(720, 130);
        BlocksPresses = false;
        Text = Add(new Label("Text")
        {
            Anchor = Anchor.Fill,
            Size = new Vector2(-50, -24),
            LetterSize = 42,
            Colour = Tone.Cream,
        });
    }

    public Label Text { get; }
}
