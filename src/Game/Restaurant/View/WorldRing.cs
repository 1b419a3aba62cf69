namespace LadleLane.Game;

/// <summary>A ring of beads that appear one after another while something takes its time.</summary>
public sealed class WorldRing : Behaviour
{
    /// <summary>The first bone of the model carries the plate.</summary>
    private const int FirstBead = 1;
    private const float Swelling = 0.5f;

    private IReadOnlyList<SceneObject> beads = [];
    private float start, end;

    /// <summary>The arc runs from here to the end, in radians; clockwise is negative.</summary>
    public float StartAngle { get => start; set => Turn(ref start, value); }

    public float EndAngle { get => end; set => Turn(ref end, value); }

    protected override void Start()
    {
        beads = Object.GetBelow<ModelView>()?.Bones ?? [];
        Show();
    }

    private void Turn(ref float angle, float value)
    {
        angle = value;
        Show();
    }

    private void Show()
    {
        var closed = MathF.Abs(end - start) / MathF.Tau * (beads.Count - FirstBead);
        for (var i = 0; i < beads.Count - FirstBead; i++)
            beads[i + FirstBead].LocalScale = new Vector3(Math.Clamp((closed - i) / Swelling, 0, 1));
    }
}
