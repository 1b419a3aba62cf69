namespace LadleLane.Game;

/// <summary>A pot: its noodles cook, wait on the fire, and burn.</summary>
public sealed class RamenCookSlot : RamenStation
{
    private readonly TimerDial dial = new(92);
    private float timer, phaseTime;

    /// <summary>What is seen in each state, in their order.</summary>
    public SceneObject[] looks = [];
    public SceneObject fire = null!;

    public enum RamenState { EMPTY, COOKING, COOKED, BURNT }

    public RamenState State { get; private set; }

    public override string? GarbageSprite => State == RamenState.BURNT ? "Photo_CookSlot4" : null;

    protected override bool IsCarriedAtOnce => true;

    public override void Connect(RamenMiniGameController play)
    {
        base.Connect(play);
        Spot.Add(dial).Offset = new Vector2(118, -50);
    }

    public override void Init() => Enter(RamenState.EMPTY);

    public void CookingInit(Vector3 from)
    {
        Enter(RamenState.COOKING);
        looks[(int)State].TossFrom(from);
        SoundController.PlaySfx(eSFX.ramen_bubbling, true);
    }

    protected override void Update()
    {
        if (State is RamenState.EMPTY or RamenState.BURNT) return;
        timer += Play.DeltaTime;
        dial.Share = timer / phaseTime;
        if (timer < phaseTime) return;
        Enter(State + 1);
        Object.Squash();
        SoundController.PlaySfx(State == RamenState.BURNT ? "ramen_burnt" : nameof(eSFX.ramen_confirm), true);
        if (State == RamenState.BURNT) Play.OnBurnt();
    }

    protected override void OnClick()
    {
        if (State != RamenState.COOKED || !Play.MoveRamenCookedSlot(Object.Position)) return;
        Init();
        SoundController.PlaySfx(eSFX.ramen_transfer, true);
    }

    private void Enter(RamenState state)
    {
        var isCooked = state == RamenState.COOKED;
        State = state;
        timer = 0;
        phaseTime = isCooked ? RamemMiniGameUtil.GetRamemBurntTimer() : RamemMiniGameUtil.GetRamemFoodTimer();
        for (var i = 0; i < looks.Length; i++) looks[i].SetActive(i == (int)state);
        fire.SetActive(state != RamenState.EMPTY);
        dial.SetActive(state is RamenState.COOKING or RamenState.COOKED);
        dial.Begin(isCooked ? "red" : "leaf", isCooked ? "check" : "clock");
    }
}
