namespace LadleLane.Game;

/// <summary>A cup that is filled from above, and served with a tap when it is full.</summary>
public abstract class TeaSlot : RamenStation
{
    private readonly TimerDial dial = new(56);
    private float left, chargeTime;

    /// <summary>The tea grows in height; the garnish is there only when it is full.</summary>
    public SceneObject tea = null!, garnish = null!, pouringPot = null!;

    public enum CupState { EMPTY, CHARGING, FULL }

    public CupState State { get; private set; }

    public abstract RamenMiniGameFoodType Drink { get; }

    public override void Init() => Enter(CupState.EMPTY);

    public void BeginCharge()
    {
        left = chargeTime = RamemMiniGameUtil.GetRamemFoodTimer();
        Enter(CupState.CHARGING);
        SoundController.PlaySfx(eSFX.ramen_following, true);
    }

    /// <summary>The tap of either kind of cup.</summary>
    public void OnClickIceTea()
    {
        if (State != CupState.FULL || !BeginServing()) Refuse();
    }

    protected abstract void OnServed();

    protected override void Bind(Button spot)
    {
        spot.Clicked += OnClickIceTea;
        spot.Add(dial).Offset = new Vector2(36, 62);
        dial.Begin("sky", "");
    }

    protected override void Update()
    {
        if (State != CupState.CHARGING) return;
        left -= Play.DeltaTime;
        SetTimer();
        UpdateAniSprite(1 - left / chargeTime);
        if (left > 0) return;
        Enter(CupState.FULL);
        Object.Squash();
    }

    private bool BeginServing()
    {
        if (!Play.GeustMenuServing(Drink, Object.Position)) return false;
        SoundController.PlaySfx("ramen_clink", true);
        OnServed();
        return true;
    }

    private void Enter(CupState state)
    {
        State = state;
        UpdateChangeSprite();
        SetActivePot(state == CupState.CHARGING);
        SetActiveTimer(state == CupState.CHARGING);
    }

    private void UpdateChangeSprite()
    {
        tea.SetActive(State != CupState.EMPTY);
        garnish.SetActive(State == CupState.FULL);
        UpdateAniSprite(State == CupState.FULL ? 1 : 0);
    }

    private void UpdateAniSprite(float filled) => tea.LocalScale = new Vector3(1, Math.Clamp(filled, 0.05f, 1), 1);

    private void SetActivePot(bool active) => pouringPot.SetActive(active);

    private void SetActiveTimer(bool active) => dial.SetActive(active);

    private void SetTimer() => dial.Share = left / chargeTime;
}

/// <summary>Fills itself again as soon as it has been served.</summary>
public sealed class IceTeaSlot : TeaSlot
{
    public override RamenMiniGameFoodType Drink => RamenMiniGameFoodType.ICE_TEA;

    protected override void OnServed() => BeginCharge();
}

/// <summary>Waits for the pot.</summary>
public sealed class GreenTeaSlot : TeaSlot
{
    public bool WantsTea => !LockFlag && State == CupState.EMPTY;

    public override RamenMiniGameFoodType Drink => RamenMiniGameFoodType.GREEN_TEA;

    /// <summary>Done when the cup is full.</summary>
    public async Task BeginCharge(CancellationToken token)
    {
        BeginCharge();
        await Wait.Until(() => State != CupState.CHARGING, token);
    }

    protected override void OnServed() => Init();
}
