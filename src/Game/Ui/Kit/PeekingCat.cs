namespace LadleLane.Game;

/// <summary>A cat that looks over the upper edge of a card and holds on to it.</summary>
public sealed class PeekingCat : Widget
{
    private const float Face = 220;

    private static readonly PanelLook paw = new(Tone.White, 24) { Rim = 7, RimColour = Tone.Of("smoke") };

    public PeekingCat(string face = "hud_customers") : base("cat")
    {
        Anchor = Anchor.Top.WithPivot(0.5f, 1);
        Size = new Vector2(Face);
        Add(new Picture("face", face) { Size = new Vector2(Face), Offset = new Vector2(0, 44) });
        foreach (var side in (int[])[-1, 1])
            Add(new Panel("paw", paw)
            {
                Size = new Vector2(62, 52),
                Offset = new Vector2(side * 112, Face / 2 + 6),
                BlocksPresses = false,
            });
    }
}
