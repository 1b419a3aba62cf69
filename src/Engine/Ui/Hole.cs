namespace LadleLane.Engine;

/// <summary>
/// Keeps every press from what lies behind, except through one opening: for "press here" lessons. Without a target it is closed.
/// </summary>
public class Hole : Widget
{
    public Hole(string name = "") : base(name) => (BlocksPresses, Anchor) = (true, Anchor.Fill);

    /// <summary>What may be pressed through it.</summary>
    public Widget? Target { get; set; }

    /// <summary>Or a rectangle of the design canvas.</summary>
    public SkiaSharp.SKRect Opening { get; set; }

    public override bool Covers(Vector2 local)
    {
        var point = ToWorld(new Vector3(local, 0));
        var opening = Target?.RectInCanvas ?? Opening;
        return base.Covers(local) && !opening.Contains(point.X, point.Y);
    }
}
