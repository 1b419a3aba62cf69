namespace LadleLane.Game;

/// <summary>Lets its object rise a little from its place.</summary>
public sealed class FloatUp : Behaviour
{
    private const float Height = 0.35f, Time = 0.9f;

    private Vector3 home;

    public void Play()
    {
        Tween.Kill(Object);
        Object.LocalPosition = home;
        Object.TweenLocalPosition(home + new Vector3(0, Height, 0), Time);
    }

    protected override void Awake() => home = Object.LocalPosition;
}
