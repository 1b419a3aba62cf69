using SkiaSharp;

namespace LadleLane.Game;

/// <summary>The wooden tray that holds a row of tabs together.</summary>
public class TabTray : Tabs
{
    public TabTray(string name = "tabs") : base(name)
    {
        Fit = true;
        Padding = 14;
        BlocksPresses = true;
    }

    protected override SKRect PaintArea => Rect;

    protected override void Paint(SKCanvas canvas, float opacity) => Looks.TabTray.Paint(canvas, Rect, opacity);
}
