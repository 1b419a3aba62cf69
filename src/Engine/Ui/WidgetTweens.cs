using SkiaSharp;

namespace LadleLane.Engine;

/// <summary>What widgets are moved by, besides the tweens that every scene object has.</summary>
public static class WidgetTweens
{
    public static Tween Fade(this Widget widget, float to, float seconds) =>
        Tween.Value(widget, widget.Alpha, to, seconds, alpha => widget.Alpha = alpha);

    public static Tween TweenOffset(this Widget widget, Vector2 to, float seconds)
    {
        var from = widget.Offset;
        return Tween.Run(widget, seconds, t => widget.Offset = Vector2.Lerp(from, to, t));
    }

    public static Tween TweenSize(this Widget widget, Vector2 to, float seconds)
    {
        var from = widget.Size;
        return Tween.Run(widget, seconds, t => widget.Size = Vector2.Lerp(from, to, t));
    }

    public static Tween TweenTint(this Picture picture, SKColor to, float seconds)
    {
        var from = picture.Tint;
        return Tween.Run(picture, seconds, t => picture.Tint = from.Mix(to, t));
    }

    /// <summary>Rolls a number on a label from one value to another.</summary>
    public static Tween Roll(this Label label, double from, double to, float seconds, Func<double, string> write) =>
        Tween.Number(label, from, to, seconds, value => label.Text = write(value));
}
