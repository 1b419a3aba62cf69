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

    public override void Connect(RamenMiniGameController play)
    {
        base.Connect(play);
        Spot.Add(dial).Offset = new Vector2(36, 62);
        dial.Begin("sky", "");
    }

    public override void Init() => Enter(CupState.EMPTY);

    public void BeginCharge()
    {
        left = chargeTime = RamemMiniGameUtil.GetRamemFoodTimer();
        Enter(CupState.CHARGING);
        SoundController.PlaySfx(eSFX.ramen_following, true);
    }

    protected abstract void OnServed();

    protected override void Update()
    {
        if (State != CupState.CHARGING) return;
        left -= Play.DeltaTime;
        dial.Share = left / chargeTime;
        Fill(1 - left / chargeTime);
        if (left > 0) return;
        Enter(CupState.FULL);
        Object.Squash();
    }

    protected override void OnClick()
    {
        if (State == CupState.FULL) BeginServing();
    }

    private void BeginServing()
    {
        if (Play.GeustMenuServing(Drink, Object.Position)) OnServed();
    }

    private void Enter(CupState state)
    {
        State = state;
        tea.SetActive(state != CupState.EMPTY);
        garnish.SetActive(state == CupState.FULL);
        pouringPot.SetActive(state == CupState.CHARGING);
        dial.SetActive(state == CupState.CHARGING);
        Fill(state == CupState.FULL ? 1 : 0);
    }

    private void Fill(float share) => tea.LocalScale = new Vector3(1, Math.Clamp(share, 0.05f, 1), 1);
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

    protected override void OnServed() => Init();
}
