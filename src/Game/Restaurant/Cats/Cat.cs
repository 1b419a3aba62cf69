namespace LadleLane.Game;

/// <summary>
/// A cat on the street: customer, chef, server or the owner. One template serves them all, and the pool keeps them.
/// This file holds what a cat is; what it does stands in the files beside it.
/// </summary>
public sealed partial class Cat : Behaviour, IPooled
{
    /// <summary>Seconds of the short moves when a cat stands up or serves.</summary>
    public const float DurationSec = 0.4f;

    private CancellationTokenSource? _ctsDisable;

    /// <summary>The record of the player's cat that this body shows.</summary>
    public int catIdx;
    public CatCategory catType = CatCategory.None;
    public bool isOwner;

    /// <summary>It has a job; work goes only to cats that have none.</summary>
    public bool isBusy;

    /// <summary>The idle spot that it was sent to.</summary>
    public IdleGateWaittingArea? gotoWaitArea;

    /// <summary>Reading it cancels the cat's earlier walk or job, so that only one controls the cat at a time.</summary>
    public CancellationToken GetDisableToken
    {
        get
        {
            CancelFlows();
            _ctsDisable = new CancellationTokenSource();
            return _ctsDisable.Token;
        }
    }

    public void OnSpawn()
    {
        _foodProgress = new FoodProgress();
        myTable = null;
        hasSaidGoodbye = false;
        Tween.Kill(this);
        Object.LocalScale = Vector3.One;
        ai?.Enabled = true;
    }

    /// <summary>Nothing on the street may go on waiting for a cat that has left it.</summary>
    public void OnDespawn()
    {
        CancelFlows();
        FreeSeat();
        HideBubbles();
        TakeDishAway();
        SayGoodbye();
        GameController.Instance?.Forget(this);
    }

    /// <summary>The cat takes its place in the restaurant. It must be bound and placed by now.</summary>
    public void RegisterCatCategory()
    {
        if (catType is < CatCategory.Customer or > CatCategory.Owner) throw new ArgumentOutOfRangeException(nameof(catType), catType, null);
        var street = GameController.Instance!;
        if (catType == CatCategory.Chef) street.chefList.Add(this);
        if (catType == CatCategory.Server) street.serverList.Add(this);
        RaiseIndicator(Object.LocalScale.Y - 1);
        street.AllSpawnCats.Add(this);
    }

    protected override void Awake()
    {
        ComponentSetting();
        catState = CatState.WAIT;
        RefreshSpeedForever().Forget();
    }

    protected override void Start() => TakeIndicator();

    protected override void Update() => ShowState();

    protected override void OnDisabled() => CancelFlows();

    private void ComponentSetting()
    {
        ai ??= Object.Get<PathAgent>() ?? Object.AddBehaviour<PathAgent>();
        anim = Object.GetBelow<Animator>();
        catState = CatState.NO_TARGET;
    }

    private void CancelFlows()
    {
        var running = _ctsDisable;
        _ctsDisable = null;
        running?.Cancel();
    }

    /// <summary>Leaves whatever it stood on, but not the street.</summary>
    private void Detach() => Object.SetParent(GameController.Instance?.Object ?? Scenes.Current);
}
