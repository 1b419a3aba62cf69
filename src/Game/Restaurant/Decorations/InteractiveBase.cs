namespace LadleLane.Game;

/// <summary>A decoration that guests go to after their meal.</summary>
public abstract class InteractiveBase : Behaviour
{
    protected const float SettleTime = 0.2f;

    private readonly List<Cat> guests = [];
    private CancellationTokenSource _cts = new();

    public InteractiveObjectType interactiveType;
    public bool baseInit;

    /// <summary>Heard when the first guest has come, if the player is looking.</summary>
    public string sound = "";

    /// <summary>What its body does when a guest has come.</summary>
    public string answer = "";

    public void ResetCTS()
    {
        CancelCTS();
        _cts = new CancellationTokenSource();
    }

    /// <summary>Its guests step off at once, or they would be taken away with it.</summary>
    public void CancelCTS()
    {
        foreach (var cat in guests) cat.StepOff();
        _cts.Cancel();
    }

    public CancellationToken GetCancellationToken()
    {
        ResetCTS();
        return _cts.Token;
    }

    /// <summary>The cat takes its place, turned as the place is.</summary>
    public async Task preSequence(Cat cat, SceneObject parent)
    {
        MoveOnto(cat, parent);
        await Wait.Unscaled(SettleTime, _cts.Token);
    }

    protected override void Start() => baseInit = true;

    protected override void OnDestroyed() => _cts.Cancel();

    protected static void MoveOnto(Cat cat, SceneObject point)
    {
        cat.Object.SetParent(point);
        Tween.Kill(cat.Object);
        cat.Object.TweenLocalPosition(Vector3.Zero, SettleTime);
        cat.Object.TweenLocalRotation(Quaternion.Identity, SettleTime);
    }

    /// <summary>The walk to a spot and the stay there. However it ends, the spot is freed and then the cat goes home.</summary>
    protected async Task Host(Cat cat, SceneObject spot, Func<CancellationToken, Task> stay, Action free, CancellationToken token)
    {
        using var visit = CancellationTokenSource.CreateLinkedTokenSource(token, _cts.Token, cat.GetDisableToken);
        using var taken = new Taken();
        guests.Add(cat);
        taken.GiveBack(cat.GoHomeIfHere);
        taken.GiveBack(() => guests.Remove(cat));
        taken.GiveBack(free);
        await cat.CommonMoveTarget(spot.Position, token: visit.Token);
        await preSequence(cat, spot);
        Welcome(spot);
        await stay(visit.Token);
    }

    private void Welcome(SceneObject spot)
    {
        spot.Find("Joy")?.Get<Particles>()?.Play();
        if (answer != "") Object.Find("Body")?.Get<Animator>()?.Play(answer);
        if (sound == "" || guests.Count(cat => cat.target is null) > 1 || Popups.IsAnyVisible) return;
        SoundController.PlayThere(sound, Object);
    }
}
