namespace LadleLane.Game;

/// <summary>Calls the player's own guests into the lane, one at a time, for as long as there are free seats.</summary>
public sealed partial class RamenMiniGameCatSpawnController : RamenPiece
{
    /// <summary>Seconds in which they turn to the cook, and in which one after another begins to wave.</summary>
    private const float TurnTime = 0.4f, FirstWave = 1;

    /// <summary>No cat is here twice at once.</summary>
    private readonly HashSet<int> spawnCatCustomerIdx = [];

    /// <summary>Ends the calling and every walk.</summary>
    private CancellationTokenSource _timerTokenSource = new();

    /// <summary>With a pool of its own, because its cats are drawn finer than those of the street.</summary>
    public ObjectTemplate guest = null!;

    /// <summary>Holds the guests and gives them their size.</summary>
    public SceneObject crowd = null!;

    /// <summary>Guests turn up at the last of these, out of sight, and stay there until they have a seat.</summary>
    public List<TorillGateWaittingArea> _waittingTrans = [];

    /// <summary>Gives a cat the looks of a record, which may take a while.</summary>
    internal Func<Cat, int, Task> SetCat { get; set; } = (cat, idx) => cat.SetCat(idx);

    private float Step => StagePopup.PlayDelta(this);

    public override void Init()
    {
        foreach (var cat in crowd.GetAll<Cat>()) SendHome(cat);
        foreach (var spot in _waittingTrans) spot.waitCat = null;
        spawnCatCustomerIdx.Clear();
    }

    public void BeginSpwan() => SpawnStart(_timerTokenSource.Token).Forget();

    public void EndSpawn()
    {
        Newest.Renew(ref _timerTokenSource);
        Init();
    }

    /// <summary>The time is up. All stop where they are and wave to the cook, for as long as the result is read.</summary>
    public void WaveGoodbye()
    {
        foreach (var cat in crowd.GetAll<Cat>())
        {
            var from = cat.Object.LocalRotation;
            Tween.Run(cat, TurnTime, share => cat.Object.LocalRotation = Quaternion.Slerp(from, Quaternion.Identity, share)).Unscaled();
            cat.anim!.Unscaled = true;
            cat.Play("Wave");
            cat.anim.GoOnFrom(Chance.Range(0, FirstWave));
        }
    }

    public bool CanCustomerSpawn() => _waittingTrans[0].IsFree;

    public static float GetSpawnCatFsmDelayTime() => RamemMiniGameUtil.GetGuestRespawnWaitingTime();

    private async Task SpawnStart(CancellationToken token)
    {
        while (true)
        {
            if (CanCustomerSpawn()) CallGuest(_waittingTrans[^1], token).Forget();
            for (var left = GetSpawnCatFsmDelayTime(); left > 0; left -= Step) await Wait.Frames(1, token);
        }
    }

    private async Task CallGuest(TorillGateWaittingArea spot, CancellationToken token)
    {
        if (NextGuest() is not { } idx) return;
        spawnCatCustomerIdx.Add(idx);
        GuestTurns.HasCome(idx);
        var cat = await Dress(idx);
        if (token.IsCancellationRequested) Pool.Despawn(cat.Object);
        else if (!spot.IsFree) SendHome(cat);
        else TurnUp(cat, spot);
    }

    private int? NextGuest()
    {
        if (Play.GetEmptyGeustCatSlotIndex() != RamenMiniGameController.NoSeat)
            return GuestTurns.Order.FirstOrDefault(cat => !spawnCatCustomerIdx.Contains(cat.idx))?.idx;
        CDebug.Log("Cat Spwan EmptySlotNoting");
        return null;
    }

    /// <summary>Out of sight and not yet in the crowd, so that a play that ends meanwhile can't hand it to the next.</summary>
    private async Task<Cat> Dress(int idx)
    {
        var cat = Pool.Spawn(guest, Object).Get<Cat>()!;
        cat.ai!.Enabled = false;
        cat.Object.Position = wayOut.inside.Position;
        await SetCat(cat, idx);
        cat.anim!.Unscaled = false;

        // As a customer it would tell the street when it leaves, where the same cat may be sitting at a table.
        cat.catType = CatCategory.None;
        foreach (var view in cat.Object.GetAll<ModelView>()) view.Refine();
        StagePopup.WithoutShadows(cat.Object);
        return cat;
    }

    private void TurnUp(Cat cat, TorillGateWaittingArea spot)
    {
        cat.Object.SetParent(crowd, keepWorld: false);
        cat.Object.Position = spot.Object.Position;
        spot.waitCat = cat;
        WaitingBeginMove(spot);
    }

    private void SendHome(Cat cat)
    {
        spawnCatCustomerIdx.Remove(cat.catIdx);
        Tween.Kill(cat);
        cat.SetState(CatState.EMPTY);
        Pool.Despawn(cat.Object);
    }
}
