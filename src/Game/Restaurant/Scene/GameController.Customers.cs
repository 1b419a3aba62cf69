using R3;

namespace LadleLane.Game;

/// <summary>Guests come in at the end of the line, move up, and get a stall or a seat at its head.</summary>
public sealed partial class GameController
{
    public Task SpawnCustomer(CancellationToken token)
    {
        G.Msg.Receive<GlobalMsg.OnDespawnCat>().Subscribe(message => spawnCatCustomerIdx.Remove(message.catIdx)).RegisterTo(token);
        return _StartSpawnCustomerFSM(token);
    }

    public Task _StartSpawnCustomerFSM(CancellationToken token)
    {
        CustomerSpawn_NextAction(token).Forget();
        Customer_SpawnAction(token).Forget();
        return Task.CompletedTask;
    }

    public Task Customer_SpawnAction(CancellationToken token) =>
        Repeat(() => CanCustomerSpawn() ? LetGuestsIn(token) : Task.CompletedTask, nextSpawnCatFsmDelay, token);

    public bool CanCustomerSpawn() => _waittingTrans.Exists(spot => spot.IsFree);

    /// <summary>Looks at one place of the line a frame.</summary>
    public async Task CustomerSpawn_NextAction(CancellationToken token)
    {
        while (true)
        {
            await Wait.Frames(1, token);
            for (var i = 0; i < _waittingTrans.Count; i++)
            {
                await Wait.Frames(1, token);
                if (_waittingTrans[i].waitCat is not { catState: CatState.WAIT_FOR_LINE, IsRunning: true }) continue;
                if (i > 0) MoveUp(_waittingTrans[i], _waittingTrans[i - 1]);
                else if (!await _work(_waittingTrans[0], token)) await Wait.Unscaled(1, token);
            }
        }
    }

    /// <summary>The first stall with a free place.</summary>
    public Task<bool> CanMoveStreetRestaurant(TorillGateWaittingArea currentTrans, CancellationToken token) =>
        Task.FromResult(SendToStall(currentTrans.waitCat!, token));

    /// <summary>Any table with a free seat. Before there is anything to cook, nobody sits down.</summary>
    public Task<bool> CanMoveTable(TorillGateWaittingArea currentTrans)
    {
        if (UserData.Cooking.cookingData.Count == 0) return Task.FromResult(false);
        foreach (var table in new List<TableAreaGroup>(tableGroupArea).ShuffleEx())
        {
            if (table.GetNotBusyTable() is not { } seat) continue;
            currentTrans.waitCat!.Customer_MoveTable(seat).Forget();
            return Task.FromResult(true);
        }
        return Task.FromResult(false);
    }

    /// <summary>For a guest whose visit to a stall went wrong.</summary>
    public Task ReSearchStreetRestaurant(Cat cat, CancellationToken token)
    {
        if (!SendToStall(cat, token)) cat.GotoHome().Forget();
        return Task.CompletedTask;
    }

    /// <summary>The next of the player's guests that isn't on the street comes in where the line ends. One that fails holds up nobody.</summary>
    private async Task LetGuestsIn(CancellationToken token)
    {
        var entry = _waittingTrans[^1];
        foreach (var record in UserData.Cat.GetCatWithType(CatCategory.Customer).ToArray())
        {
            if (!entry.IsFree)
            {
                await Wait.Unscaled(1, token);
                return;
            }
            if (!spawnCatCustomerIdx.Contains(record.idx)) await Guarded(() => LetIn(record.idx, entry), token);
        }
    }

    private async Task LetIn(int catIdx, TorillGateWaittingArea entry)
    {
        using var taken = new Taken();
        spawnCatCustomerIdx.Add(catIdx);
        taken.GiveBack(() => spawnCatCustomerIdx.Remove(catIdx));
        var cat = await LoadCommonCat(catIdx, entry.Object);
        taken.GiveBack(() => Pool.Despawn(cat.Object));
        cat.Object.LocalPosition = Vector3.Zero;
        cat.Object.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI);
        cat.Object.SetParent(Object);
        cat.RegisterCatCategory();
        entry.waitCat = cat;
        cat.SpringUp();
        cat.Customer_MoveWaitLine(entry, CatState.GOWING_WAITTING_LINE).Forget();
        taken.Keep();
    }

    private static void MoveUp(TorillGateWaittingArea spot, TorillGateWaittingArea ahead)
    {
        if (!ahead.IsFree) return;
        (ahead.waitCat, spot.waitCat) = (spot.waitCat, null);
        ahead.waitCat!.Customer_MoveWaitLine(ahead, CatState.GOWING_TABLE).Forget();
    }

    /// <summary>Half of the guests fancy a snack first, half a meal; what isn't free doesn't matter to them.</summary>
    private async Task<bool> _work(TorillGateWaittingArea head, CancellationToken token)
    {
        try
        {
            var seated = FoodUtil.CalcRate(50, 100)
                ? await CanMoveStreetRestaurant(head, token) || await CanMoveTable(head)
                : await CanMoveTable(head) || await CanMoveStreetRestaurant(head, token);
            if (seated) head.waitCat = null;
            return seated;
        }
        catch (Exception failed) when (failed is not OperationCanceledException)
        {
            Stumbled(failed);
            return false;
        }
    }

    private bool SendToStall(Cat cat, CancellationToken token)
    {
        foreach (var stall in streetRestaurants)
        {
            if (stall.GetNotBusyLine() is not { } place) continue;
            cat.Customer_MoveStreetRestaurant(place, token).Forget();
            return true;
        }
        return false;
    }
}
