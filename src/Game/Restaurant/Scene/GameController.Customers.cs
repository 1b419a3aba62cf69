using R3;

namespace LadleLane.Game;

/// <summary>The player's guests come in, one by one, at the end of the line.</summary>
public sealed partial class GameController
{
    private const float DoorwayRadius = 0.8f, DoorwayPatience = 1;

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

    public Task Customer_SpawnAction(CancellationToken token) => Repeat(() => LetGuestsIn(token), nextSpawnCatFsmDelay, token);

    public bool CanCustomerSpawn() => _waittingTrans.Exists(spot => spot.IsFree);

    /// <summary>
    /// The next of the player's guests that isn't on the street comes in where the line ends. One that fails holds up nobody.
    /// </summary>
    private async Task LetGuestsIn(CancellationToken token)
    {
        if (!CanCustomerSpawn() || !IsAnyoneMissing(CatCategory.Customer, spawnCatCustomerIdx)) return;
        var entry = _waittingTrans[^1];
        await LetLeavingGuestsGo(entry, token);
        foreach (var record in GuestTurns.Order)
        {
            if (!entry.IsFree)
            {
                await Wait.Unscaled(1, token);
                return;
            }
            if (!spawnCatCustomerIdx.Contains(record.idx)) await Guarded(() => LetIn(record.idx, entry), token);
        }
    }

    /// <summary>They leave where the others come in, and nobody should appear on top of one. It takes a moment at most.</summary>
    private async Task LetLeavingGuestsGo(TorillGateWaittingArea entry, CancellationToken token)
    {
        var late = Clocks.Unscaled + DoorwayPatience;
        await Wait.Until(() => !entry.IsFree || Clocks.Unscaled > late || !AllSpawnCats.Exists(IsInTheDoorway), token);

        bool IsInTheDoorway(Cat cat) =>
            cat.catState != CatState.WAIT_FOR_LINE && Vector3.Distance(cat.Object.Position, entry.Object.Position) < DoorwayRadius;
    }

    private async Task LetIn(int catIdx, TorillGateWaittingArea entry)
    {
        using var taken = new Taken();
        spawnCatCustomerIdx.Add(catIdx);
        GuestTurns.HasCome(catIdx);
        taken.GiveBack(() => spawnCatCustomerIdx.Remove(catIdx));
        var cat = await LoadCommonCat(catIdx, entry.Object);
        taken.GiveBack(() => Pool.Despawn(cat.Object));
        cat.Object.LocalPosition = Vector3.Zero;
        cat.Object.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI);
        cat.Object.SetParent(Object);
        cat.RegisterCatCategory();
        entry.waitCat = cat;
        cat.Customer_MoveWaitLine(entry, CatState.GOWING_WAITTING_LINE).Forget();
        taken.Keep();
    }
}
