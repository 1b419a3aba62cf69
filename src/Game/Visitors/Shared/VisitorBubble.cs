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

/// <summary>Larger than a guest's bubble, since this one wants to be tapped.</summary>
public sealed class VisitorSign : WorldSign
{
    private readonly Picture icon = new("icon") { Size = new Vector2(146), Offset = new Vector2(0, -18) };

    public string Says { get => icon.Address; set => icon.Address = value; }

    protected override Widget Make()
    {
        var bubble = new Picture("bubble", "bubble") { Anchor = HeldAt(0.5f, 1), Size = new Vector2(210, 234) };
        bubble.Add(icon);
        return bubble;
    }
}
