namespace LadleLane.Game;

/// <summary>A bubble that bobs over a visitor for as long as that is on the street, and can be tapped in its place.</summary>
public abstract class VisitorBubble<T> : SceneSingletonCanDestroy<T> where T : VisitorBubble<T>
{
    private const float Bob = 0.06f, BobSpeed = 4;

    private SceneObject? target;

    /// <summary>The part that is seen and tapped.</summary>
    public required SceneObject bubble;

    public bool IsShown => bubble.ActiveSelf;

    /// <summary>Off, it goes on following unseen.</summary>
    protected bool HasSomethingToSay { get; set; } = true;

    /// <summary>None lets go of the visitor.</summary>
    public void TraceTarget(SceneObject? visitor) => target = visitor;

    public abstract void OnClickBubble();

    protected override void Start() => VisitorTap.On(bubble, OnClickBubble);

    protected override void LateUpdate()
    {
        if (target is { IsActive: false }) target = null;
        bubble.SetActive(target is not null && HasSomethingToSay);
        if (IsShown) Object.Position = target!.Position + Vector3.UnitY * (Bob * (float)Math.Sin(Clocks.Unscaled * BobSpeed));
    }
}
