namespace LadleLane.Engine;

/// <summary>The soft shadow that ties a thing to the ground: a disc, or a box with round corners when it has a size.</summary>
public sealed class Shadow : Behaviour
{
    private StageContents? stage;

    /// <summary>How far it reaches beyond its size.</summary>
    public float Radius { get; set; } = 0.35f;

    /// <summary>Width and depth of what stands on it.</summary>
    public Vector2 Size { get; set; }

    public float Strength { get; set; } = 1;

    protected override void OnEnabled() => (stage = Stage.Of(Object)).Shadows.Add(this);

    protected override void OnDisabled() => stage!.Shadows.Remove(this);
}
