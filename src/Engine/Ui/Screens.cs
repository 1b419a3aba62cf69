using System.Runtime.InteropServices;
using SkiaSharp;

namespace LadleLane.Engine;

/// <summary>All canvases that can be seen, and the picture of them.</summary>
public static partial class Screens
{
    private static readonly List<Canvas> canvases = [];
    private static readonly ScreenPainter painter = new();

    /// <summary>What the window shows, in points of the design canvas.</summary>
    public static SKRect Window
    {
        get
        {
            var corner = -DesignCanvas.Offset / DesignCanvas.Scale;
            return SKRect.Create(corner.X, corner.Y, DesignCanvas.Seen.X, DesignCanvas.Seen.Y);
        }
    }

    /// <summary>From bottom to top.</summary>
    public static IReadOnlyList<Canvas> Canvases => canvases;

    /// <summary>Those that have left a hole in the last picture for the renderer to fill, from bottom to top.</summary>
    public static List<Showcase> Showcases { get; } = [];

    internal static SKBitmap Bitmap => painter.Bitmap;

    /// <summary>Draws every screen over whatever the target holds. Only what changed since the last time is painted anew.</summary>
    public static void Draw(SKCanvas target, int pixelWidth, int pixelHeight)
    {
        using var pixels = Paint(pixelWidth, pixelHeight).Bitmap.PeekPixels();
        using var image = SKImage.FromPixels(pixels);
        target.DrawImage(image, 0, 0, SKSamplingOptions.Default);
    }

    /// <summary>The screens alone, see-through where there are none; for hosts that lay it over the world themselves.</summary>
    public static ScreenPicture Paint(int pixelWidth, int pixelHeight)
    {
        DesignCanvas.Resize(pixelWidth, pixelHeight);
        var opaque = canvases.FindLastIndex(static canvas => canvas.IsOpaque);
        var lowest = Math.Max(0, opaque);
        for (var i = lowest; i < canvases.Count; i++) canvases[i].LayOut();
        Showcases.Clear();
        var picture = painter.Paint(CollectionsMarshal.AsSpan(canvases)[lowest..], pixelWidth, pixelHeight);
        return picture with { IsOpaque = opaque >= 0 && Showcases.Count == 0 };
    }

    /// <summary>For when something changed that no widget can know of, such as a picture's content.</summary>
    public static void RepaintAll() => painter.RepaintAll();

    internal static void RegisterKinds()
    {
        Fonts.RegisterKind();
        ChineseWords.RegisterKind();
        Sprite.RegisterKind();
    }

    internal static void Reset()
    {
        canvases.Clear();
        Showcases.Clear();
        SoftShadow.Reset();
        SpriteCache.Reset();
        Typesetter.Reset();
        Fonts.Reset();
        painter.Reset();
        Input.Reset();
    }

    internal static void Add(Canvas canvas)
    {
        canvases.Add(canvas);
        Sort();
    }

    internal static void Remove(Canvas canvas) => canvases.Remove(canvas);

    internal static void BringToFront(Canvas canvas)
    {
        if (!canvases.Remove(canvas)) return;
        Add(canvas);
    }

    /// <summary>A stable sort, which List.Sort is not.</summary>
    internal static void Sort()
    {
        for (var i = 1; i < canvases.Count; i++)
            for (var j = i; j > 0 && canvases[j - 1].Order > canvases[j].Order; j--)
                (canvases[j - 1], canvases[j]) = (canvases[j], canvases[j - 1]);
        painter.RepaintAll();
    }

    internal static void Unseen(Action work)
    {
        painter.Watches = false;
        try
        {
            work();
        }
        finally
        {
            painter.Watches = true;
        }
    }

    internal static void Damage(SKRect pixels) => painter.Damage(pixels);
}
