namespace LadleLane.Game;

/// <summary>The tea draws for a while; then a tap sends the pot along the empty cups.</summary>
public sealed class GreenTeaPot : RamenStation
{
    private readonly TimerDial dial = new(64);
    private float left, drawTime;

    public SceneObject pot = null!, steam = null!;

    public enum GreenTeaPotState { IDLE, CHARGING, FULL }

    public GreenTeaPotState State { get; private set; }

    /// <summary>It has left its place and is pouring.</summary>
    public bool UseFlag { get => !pot.ActiveSelf; set => pot.SetActive(!value); }

    public bool CanPour => State == GreenTeaPotState.FULL && !UseFlag;

    public override void Init()
    {
        UseFlag = false;
        Enter(GreenTeaPotState.IDLE);
    }

    public void ChargePot()
    {
        left = drawTime = RamemMiniGameUtil.GetRamemFoodTimer();
        Enter(GreenTeaPotState.CHARGING);
    }

    protected override void Bind(Button spot)
    {
        spot.Clicked += OnClickPot;
        spot.Add(dial).Offset = new Vector2(44, 58);
        dial.Begin("leaf", "");
    }

    protected override void Update()
    {
        if (State != GreenTeaPotState.CHARGING) return;
        left -= Play.DeltaTime;
        dial.Share = left / drawTime;
        if (left > 0) return;
        Enter(GreenTeaPotState.FULL);
        Object.Squash();
    }

    private void OnClickPot()
    {
        if (!Play.OnClickGreenTeaPack()) Refuse();
    }

    private void Enter(GreenTeaPotState state)
    {
        State = state;
        dial.SetActive(state == GreenTeaPotState.CHARGING);
        steam.SetActive(state == GreenTeaPotState.FULL);
    }
}
