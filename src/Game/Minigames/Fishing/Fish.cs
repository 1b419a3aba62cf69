namespace LadleLane.Game;

/// <summary>One fish. It darts from one side of the water to the other and back until it is caught.</summary>
public sealed class Fish : Behaviour
{
    private const float BandHeight = 5, Scatter = 0.3f, TurnTime = 0.3f, Lift = 0.2f, Small = 0.36f, Large = 0.56f;

    /// <summary>Half its length and half its height: so near the hook has to come.</summary>
    public Vector2 Size { get; set; } = new(0.5f, 0.3f);

    public SceneObject look = null!;

    /// <summary>Written over it until it is caught.</summary>
    public ClayNumber worth = null!;

    /// <summary>Its colour on those to wait for.</summary>
    public Material prize = null!;

    private float range;
    private int speed;

    public FishInfo FishInfo { get; private set; } = null!;

    public int FishIdx => FishInfo.FishId;

    public int AreaIdx { get; private set; }

    public bool Catch { get; set; }

    /// <param name="swimRange">How far it swims to either side of the middle.</param>
    public void SetPos(int areaIdx, float yPos, FishInfo row, float swimRange)
    {
        AreaIdx = areaIdx;
        FishInfo = row;
        Catch = false;
        range = swimRange;
        speed = Chance.Range(1, 5);
        Object.Get<Animator>()!.Speed = 0.6f + speed * Chance.Range(0.15f, 0.25f);
        var side = Chance.Percent(50) ? -1 : 1;
        DoKillAndResetPosition();
        var x = side * range * Chance.Range(1 - Scatter, 1 + Scatter);
        Object.LocalPosition = new Vector3(x, -Chance.Range(yPos, yPos + BandHeight), -Chance.Range(1f, 9f));
        Moving(-side);
    }

    public void DoKillAndResetPosition()
    {
        Tween.Kill(Object);
        Tween.Kill(look);
        Object.LocalPosition = Vector3.Zero;
        Object.LocalScale = Vector3.One;
        Object.LocalRotation = look.LocalRotation = Quaternion.Identity;
    }

    public void ShowWorth(bool isPrize)
    {
        worth.Object.SetActive(true);
        worth.Object.LocalPosition = new Vector3(0, Size.Y + Lift, 1);
        worth.Object.LocalScale = new Vector3(isPrize ? Large : Small);
        worth.Write(FishInfo.Score, isPrize ? prize : null);
    }

    /// <param name="hook">In the water's own space.</param>
    public bool Touches(Vector3 hook, float reach)
    {
        var way = hook - Object.LocalPosition;
        return (new Vector2(way.X, way.Y) / (Size + new Vector2(reach))).LengthSquared() <= 1;
    }

    /// <param name="heading">1 is to the right, -1 to the left.</param>
    private void Moving(int heading)
    {
        var goal = Object.LocalPosition with { X = heading * range };
        look.TweenLocalRotation(Angles.ToRotation(new Vector3(0, heading > 0 ? 0 : -180, 0)), TurnTime);
        Object.TweenLocalPosition(goal, Vector3.Distance(goal, Object.LocalPosition) / speed).Done(() => Moving(-heading));
    }
}
