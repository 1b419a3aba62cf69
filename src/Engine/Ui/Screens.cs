using SkiaSharp;

namespace LadleLane.Engine;

/// <summary>All canvases that can be seen, and the picture of them.</summary>
public static partial class Screens
{
    private static readonly List<Canvas> canvases = [];
    private static readonly ScreenPainter painter = new();

    /// <summary>What the window shows, in units of the design canvas.</summary>
    public static SKRect Window { get; private set; } = new(0, 0, Canvas.Design.X, Canvas.Design.Y);

    /// <summary>Pixels to one unit of the design canvas.</summary>
    public static float Scale { get; private set; } = 0.5f;

    /// <summary>From bottom to top.</summary>
    public static IReadOnlyList<Canvas> Canvases => canvases;

    /// <summary>Says how large the window is, so that input and layout are right before the first picture.</summary>
    public static void Resize(int pixelWidth, int pixelHeight)
    {
        Scale = Math.Min(pixelWidth / Canvas.Design.X, pixelHeight / Canvas.Design.Y);
        var (width, height) = (pixelWidth / Scale, pixelHeight / Scale);
        var window = SKRect.Create((Canvas.Design.X - width) / 2, (Canvas.Design.Y - height) / 2, width, height);
        if (window == Window) return;
        Window = window;
        foreach (var canvas in canvases) canvas.NeedLayout();
    }

    public static Vector2 ToDesign(Vector2 pixel) => pixel / Scale + new Vector2(Window.Left, Window.Top);

    public static Vector2 ToPixels(Vector2 design) => (design - new Vector2(Window.Left, Window.Top)) * Scale;

    /// <summary>Draws every screen over whatever the target holds. Only what changed since the last time is painted anew.</summary>
    public static void Draw(SKCanvas target, int pixelWidth, int pixelHeight)
    {
        var picture = Paint(pixelWidth, pixelHeight);
        if (picture.IsEmpty) return;
        target.DrawImage(picture.Image, 0, 0, SKSamplingOptions.Default);
    }

    /// <summary>The screens alone, see-through where there are none; for hosts that lay it over the world themselves.</summary>
    public static ScreenPicture Paint(int pixelWidth, int pixelHeight)
    {
        Resize(pixelWidth, pixelHeight);
        for (var i = 0; i < canvases.Count; i++) canvases[i].LayOut();
        return painter.Paint(canvases, pixelWidth, pixelHeight);
    }

    public static void Reset()
    {
        canvases.Clear();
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

    /// <summary>Keeps the order of equals, which List.Sort doesn't.</summary>
    internal static void Sort()
    {
        for (var i = 1; i < canvases.Count; i++)
            for (var j = i; j > 0 && canvases[j - 1].Order > canvases[j].Order; j--)
                (canvases[j - 1], canvases[j]) = (canvases[j], canvases[j - 1]);
        painter.RepaintAll();
    }

    internal static void Damage(SKRect pixels) => painter.Damage(pixels);
}
