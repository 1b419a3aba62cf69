namespace LadleLane.Game;

/// <summary>Lets its object spring up when it appears.</summary>
public sealed class PopUp : Behaviour
{
    private const float Time = 0.3f;

    private Vector3 size;

    public void Play()
    {
        Tween.Kill(Object);
        Object.LocalScale = size * 0.3f;
        Object.TweenScale(size, Time).Ease(Ease.OutBack).Unscaled();
    }

    protected override void Awake() => size = Object.LocalScale;

    protected override void OnEnabled() => Play();
}
