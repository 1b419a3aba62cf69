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

    public override void Init() => Enter(RamenState.EMPTY);

    public void CookingInit(Vector3 from)
    {
        Enter(RamenState.COOKING);
        looks[(int)State].TossFrom(from);
        SoundController.PlaySfx(eSFX.ramen_bubbling, true);
    }

    public void OnClickCookedRamenSlot()
    {
        if (State == RamenState.COOKED && Play.MoveRamenCookedSlot(Object.Position)) OnEmptied();
        else Refuse();
    }

    protected override void Bind(Button spot)
    {
        spot.Clicked += OnClickCookedRamenSlot;
        spot.Add(dial).Offset = new Vector2(118, -50);
    }

    protected override void Update()
    {
        if (State is RamenState.EMPTY or RamenState.BURNT) return;
        timer += Play.DeltaTime;
        dial.Share = timer / phaseTime;
        if (timer < phaseTime) return;
        Enter(State + 1);
        Object.Squash();
        SoundController.PlaySfx(State == RamenState.BURNT ? "ramen_burnt" : "ramen_cooked", true);
        if (State == RamenState.BURNT) Play.OnBurnt();
    }

    private void OnEmptied()
    {
        Init();
        SoundController.PlaySfx(eSFX.ramen_transfer, true);
    }

    private void Enter(RamenState state)
    {
        State = state;
        timer = 0;
        phaseTime = state == RamenState.COOKED ? RamemMiniGameUtil.GetRamemBurntTimer() : RamemMiniGameUtil.GetRamemFoodTimer();
        ChangeImageSprite();
        SwitchTimerParent();
    }

    private void ChangeImageSprite()
    {
        for (var i = 0; i < looks.Length; i++) looks[i].SetActive(i == (int)State);
        fire.SetActive(State != RamenState.EMPTY);
    }

    private void SwitchTimerParent()
    {
        dial.SetActive(State is RamenState.COOKING or RamenState.COOKED);
        if (State == RamenState.COOKED) dial.Begin("red", "check");
        else dial.Begin("leaf", "clock");
    }
}
