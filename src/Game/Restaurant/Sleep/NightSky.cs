namespace LadleLane.Game;

/// <summary>Stars round the sleeping cat. They don't twinkle, since what stands still costs no power.</summary>
public sealed class NightSky : Widget
{
    /// <summary>From the top of the page's middle. A wide window shows them again, mirrored, on both sides.</summary>
    private static readonly (float X, float Y, float Size)[] stars =
    [
        (-410, 150, 44), (-230, 90, 26), (-40, 170, 32), (190, 100, 40), (420, 190, 28), (-330, 330, 30), (-460, 500, 24),
        (-300, 620, 46), (440, 420, 48), (330, 640, 28), (470, 830, 24), (-450, 860, 32), (-470, 1240, 24), (460, 1150, 36),
    ];

    public NightSky() : base("sky")
    {
        Anchor = Anchor.Fill;
        foreach (var (x, y, size) in stars)
        {
            AddStar(x, y, size);
            AddStar(-x - DesignCanvas.Width, DesignCanvas.Height - y - 400, size);
            AddStar(-x + DesignCanvas.Width, y + 200, size);
        }
    }

    private void AddStar(float x, float y, float size) =>
        Add(new Picture("star", "star") { Anchor = Anchor.Top, Offset = new Vector2(x, y), Size = new Vector2(size), Alpha = size / 60 });
}
