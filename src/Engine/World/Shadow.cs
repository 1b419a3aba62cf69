namespace LadleLane.Engine;

/// <summary>The soft round shadow that ties a thing to the ground.</summary>
public sealed class Shadow : Behaviour
{
    public float Radius { get; set; } = 0.35f;

    public float Strength { get; set; } = 0.28f;

    protected override void OnEnabled() => Stage.Shadows.Add(this);

    protected override void OnDisabled() => Stage.Shadows.Remove(this);
}
