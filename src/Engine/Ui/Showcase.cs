using SkiaSharp;

namespace LadleLane.Engine;

/// <summary>
/// Living models in the middle of a screen, seen by a camera of their own:
/// <code>
/// var window = card.Body.Add(new Showcase("preview") { Size = new Vector2(600), ViewHeight = 2 });
/// var cat = Props.Make("Cat_Granny", window.Set);
/// </code>
/// It has no ground of its own: what lies under it shines through, and what lies over it covers it.
/// </summary>
public sealed partial class Showcase : Widget
{
    public Showcase(string name = "") : base(name)
    {
        Set.AddBehaviour(Contents);
        Alive.Register(Set.Destroy);
    }

    /// <summary>Put here what it shows. That runs while the widget is active, and no other camera sees it.</summary>
    public SceneObject Set { get; } = new("Showcase");

    public StageContents Contents { get; } = new();

    /// <summary>How many units of the set fit between its upper and lower edge.</summary>
    public float ViewHeight { get; set; } = 2;

    /// <summary>The point of the set that lies in its middle.</summary>
    public Vector3 Focus { get; set; } = new(0, 0.7f, 0);

    /// <summary>How its camera is turned, in degrees: from the front and a little above.</summary>
    public Vector3 Angles { get; set; } = new(-12, 0, 0);

    /// <summary>Where it lies in the window.</summary>
    public SKRectI Pixels { get; private set; }

    protected internal override SKRect PaintArea => PictureBooth.Painter is null ? SKRect.Empty : Rect;

    protected override void OnActiveChanged()
    {
        base.OnActiveChanged();
        if (!Set.IsDestroyed) Set.SetParent(IsActive ? Scenes.Persistent : null, keepWorld: false);
        if (!IsActive) DropBehind();
    }
}
