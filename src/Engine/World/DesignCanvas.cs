namespace LadleLane.Engine;

/// <summary>The 1080x1920 canvas that everything is laid out on, fitted into the middle of the window.</summary>
public static class DesignCanvas
{
    public const float Width = 1080, Height = 1920;

    public static readonly Vector2 Middle = new(Width / 2, Height / 2);

    /// <summary>The window in its own pixels. Without a window the canvas is all there is.</summary>
    public static Vector2 Window { get; private set; } = new(Width, Height);

    /// <summary>Window pixels to one of the canvas.</summary>
    public static float Scale { get; private set; } = 1;

    /// <summary>Where the canvas begins in the window.</summary>
    public static Vector2 Offset => (Window - new Vector2(Width, Height) * Scale) / 2;

    /// <summary>What the window shows, in canvas points: more than the canvas when its shape differs.</summary>
    public static Vector2 Seen => Window / Scale;

    public static void Resize(int pixelWidth, int pixelHeight)
    {
        Window = new Vector2(Math.Max(1, pixelWidth), Math.Max(1, pixelHeight));
        Scale = Math.Min(Window.X / Width, Window.Y / Height);
    }

    public static Vector2 FromWindow(Vector2 pixel) => (pixel - Offset) / Scale;

    public static Vector2 ToWindow(Vector2 point) => point * Scale + Offset;
}
