namespace LadleLane.Game;

/// <summary>A bird that flies over the street from one point to another, and beats its wings now and then.</summary>
public sealed class Crane : Behaviour
{
    private const float TurnTime = 0.5f;

    public float glidingTime = 4;
    public float flyingTime = 2;
    public float movingSpeed = 2.5f;
    public Animator? _animator;

    protected override void Start()
    {
        _animator ??= Object.GetBelow<Animator>();
        Fly().Forget();
        BeatWings().Forget();
    }

    private async Task Fly()
    {
        while (CraneMovingController.Instance.GetRandomPos() is { } point)
        {
            Object.TweenLookAt(point.Position, TurnTime);
            await Wait.Frames(1, Alive);
            await Object.TweenMove(point.Position, movingSpeed).Ease(Ease.Linear).Finished(Alive);
        }
    }

    private async Task BeatWings()
    {
        while (_animator is not null)
        {
            _animator.Play("Gliding");
            await Wait.Real(glidingTime, Alive);
            _animator.Play("Fly");
            await Wait.Real(flyingTime, Alive);
        }
    }
}

/// <summary>Knows the points that the crane visits. The last one is only where it would like to go.</summary>
public sealed class CraneMovingController : SceneSingleton<CraneMovingController>
{
    public List<SceneObject> cranePos = [];

    public SceneObject? GetRandomPos()
    {
        if (cranePos.Count == 0) cranePos.AddRange(Object.Children);
        return cranePos.Count == 0 ? null : cranePos[Chance.Range(0, cranePos.Count - 1)];
    }
}
