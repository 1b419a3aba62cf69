namespace LadleLane.Game;

/// <summary>What a caught mole pushes up out of its hole. It is there until its gift is taken or turned down.</summary>
public sealed class AF_ThiefMole_GiftBox : Behaviour
{
    private CancellationTokenSource? _cts;
    private bool isOpened;

    public required Animator anim;

    /// <summary>Seconds between two hops.</summary>
    public int bboingDealy = 5;

    public void Init()
    {
        isOpened = false;
        Bounce(Newest.Renew(ref _cts)).Forget();
    }

    /// <summary>By a tap or by itself, whichever comes first: one box holds one gift.</summary>
    public void Open()
    {
        if (isOpened) return;
        isOpened = true;
        ThiefMoleRewardPopup.Show().Forget();
    }

    public void Despawn() => Pool.Despawn(Object);

    protected override void Awake() => VisitorTap.On(Object, Open);

    protected override void OnEnabled()
    {
        ThiefMoleRewardPopup.OnReward += Despawn;
        ThiefMoleRewardPopup.OnHideAction += Despawn;
    }

    protected override void OnDisabled()
    {
        ThiefMoleRewardPopup.OnReward -= Despawn;
        ThiefMoleRewardPopup.OnHideAction -= Despawn;
        _cts?.Cancel();
    }

    private async Task Bounce(CancellationToken token)
    {
        anim.Play("Rise", 0);
        while (true)
        {
            await Wait.Unscaled(bboingDealy, token);
            anim.Play("bboing", 0);
        }
    }
}
