namespace LadleLane.Game;

/// <summary>Trails after the hen, and slows down as it closes in.</summary>
public sealed class AF_Chick : Behaviour
{
    private const float Close = 0.35f;

    private Animator? anim;

    public required SceneObject chicken;

    /// <summary>Seconds that it needs to turn, and for each unit of way.</summary>
    public float moveDuration = 0.5f;

    protected override void Awake() => anim = Object.GetBelow<Animator>();

    protected override void Update()
    {
        var way = chicken.Position - Object.Position;
        var distance = way.Length();
        anim?.Play(distance > Close ? "Walk" : "Idle");
        if (distance > Close) MoveTarget(way, distance);
    }

    private void MoveTarget(Vector3 way, float distance)
    {
        var share = Math.Min(1, Clocks.Delta / moveDuration);
        var heading = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.Atan2(way.X, way.Z));
        Object.Position += way * (share / (1 + distance));
        Object.Rotation = Quaternion.Slerp(Object.Rotation, heading, share);
    }
}
