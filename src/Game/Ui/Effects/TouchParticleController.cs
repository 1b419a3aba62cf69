namespace LadleLane.Game;

/// <summary>A ripple wherever a finger comes down, so that even a press on nothing is answered.</summary>
public sealed class TouchParticleController : SceneSingletonPersistent<TouchParticleController>
{
    private const int Ripples = 3;
    private const float RippleTime = 0.35f;

    private readonly List<Burst> _touchParticlePool = [];

    public void Push(Burst ripple)
    {
        ripple.SetActive(false);
        _touchParticlePool.Insert(0, ripple);
    }

    /// <summary>None while all of them play.</summary>
    public Burst? Pop()
    {
        if (_touchParticlePool is not [var ripple, ..]) return null;
        _touchParticlePool.RemoveAt(0);
        ripple.SetActive(true);
        return ripple;
    }

    public void OnScreenTouchEvent(Vector2 position)
    {
        if (Pop() is not { } ripple) return;
        Overlay.Put(ripple, position);
        ripple.Play(RippleTime).Done(() => Push(ripple));
    }

    protected override void Awake()
    {
        base.Awake();
        if (Instance != this) return;
        for (var i = 0; i < Ripples; i++) Push(new Burst("ripple", reach: 90));
        Input.Touched += OnScreenTouchEvent;
    }
}
