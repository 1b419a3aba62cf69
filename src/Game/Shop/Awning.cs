using SkiaSharp;

namespace LadleLane.Game;

/// <summary>The striped cloth over the shop's shelves.</summary>
internal static class Awning
{
    public const float Height = 130;

    public static readonly Sprite Striped = new("awning", new Vector2(980, Height), true, Paint);

    private static void Paint(SKCanvas canvas, SKRect area)
    {
        var stripes = StripesIn(area);
        var width = area.Width / stripes;
        for (var i = 0; i < stripes; i++)
        {
            var cloth = Tone.Of(i % 2 == 0 ? "teal" : "white");
            var stripe = SKRect.Create(area.Left + i * width, area.Top - width, width, area.Height + width);
            canvas.DrawRoundRect(stripe, width / 2, width / 2, Paints.Fill(cloth.Shade(-0.2f)));
            stripe.Offset(0, -area.Height / 16);
            canvas.DrawRoundRect(stripe, width / 2, width / 2, Paints.Fill(cloth));
        }
    }

    /// <summary>An odd number, so that both ends look alike.</summary>
    private static int StripesIn(SKRect area) => 1 + 2 * (int)(area.Width / area.Height * 0.7f);
}
