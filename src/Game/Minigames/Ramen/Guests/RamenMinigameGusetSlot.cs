namespace LadleLane.Game;

/// <summary>A seat at the counter: its guest orders, waits as long as its patience lasts, and pays each dish as it comes.</summary>
public sealed partial class RamenMinigameGusetSlot : RamenPiece
{
    public const float LikeRate = 1.2f;

    private const int _orderMaxCount = 3;
    private const float LeaveTime = 1;

    private readonly List<RamenMiniGameFood> _orderList = [];
    private CancellationTokenSource? waiting;
    private float _maxEndureTime, _likeLimit;
    private bool GuestLikeLockFlag;

    /// <summary>Where its guest turns off the lane, and where it stands.</summary>
    public SceneObject RootPosition = null!, CounterPosition = null!;

    public int Index { get; set; }

    /// <summary>A guest is waiting here for its dishes.</summary>
    public bool ExistGuestSlot { get; private set; }

    /// <summary>None while the seat is free.</summary>
    public Cat? LinkCatCharacter { get; set; }

    /// <summary>The dishes that are still to come.</summary>
    public IReadOnlyList<RamenMiniGameFood> Order => _orderList;

    /// <summary>Seconds of patience that are left.</summary>
    public float Timer { get; private set; }

    public bool LikeCheck => !GuestLikeLockFlag && Timer / _maxEndureTime > _likeLimit;

    private bool OrderClearFlag => _orderList.Count == 0;

    public override void Init()
    {
        BreakTimer();
        ExistGuestSlot = false;
        Timer = _maxEndureTime = RamemMiniGameUtil.GetDefalutValueInt("ramen_patience");
        _likeLimit = RamemMiniGameUtil.Hundredths("ramen_patience_like");
        LinkCatCharacter = null;
        _orderList.Clear();
        HideAll();
    }

    public void SetGuestLikeLock(bool locked) => GuestLikeLockFlag = locked;

    public void MakeOrder()
    {
        for (var count = Math.Min(RamemMiniGameUtil.OrderCount(), _orderMaxCount); count > 0; count--)
        {
            _orderList.Add(new RamenMiniGameFood(Play.GetRandomMenuValue()));
            CDebug.Log("Ramen Minigame Order Menu : " + _orderList[^1].Type);
        }
        ExistGuestSlot = true;
        ShowOrder();
        WaitForDishes(Newest.Renew(ref waiting)).Forget();
    }

    public bool ExistMenu(RamenMiniGameFoodType type) => _orderList.Contains(new RamenMiniGameFood(type));

    public float GetFoodRate() => LikeCheck ? LikeRate : 1;

    public void ReceiveMenu(RamenMiniGameFoodType type, Vector3 from)
    {
        if (!ExistMenu(type)) return;
        ClearFood(new RamenMiniGameFood(type), from);
        RecoverEndureGauge();
        UpdateOrderSprite();
        Play.ComboModule.ActivateCombo();
    }

    public void BreakTimer() => waiting?.Cancel();

    /// <summary>The price counts the combo and the patience as they were before this dish.</summary>
    private void ClearFood(RamenMiniGameFood dish, Vector3 from)
    {
        var coins = (int)(dish.GetMenuPrice() * Play.ComboModule.GetComboRate() * GetFoodRate());
        Play.AddGainCoin(coins);
        Play.AddClearFood(1);
        ShowServed(dish, coins, from);
        _orderList.Remove(dish);
    }

    private void RecoverEndureGauge() =>
        Timer = Math.Min(_maxEndureTime, Timer + _maxEndureTime * RamemMiniGameUtil.Hundredths("ramen_patience_refill"));

    private async Task WaitForDishes(CancellationToken token)
    {
        for (; !OrderClearFlag && Timer > 0; Timer -= Play.DeltaTime)
        {
            UpdateEndureGauge();
            await Wait.Frames(1, token);
        }
        ExistGuestSlot = false;
        if (OrderClearFlag) ClearOrder();
        else CancelOrder();
        await StagePopup.PlayFor(this, LeaveTime, token);
        Play.LeaveGuestEvent(LinkCatCharacter!, Index);
    }
}
