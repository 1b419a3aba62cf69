namespace LadleLane.Game;

/// <summary>Guests move up the line, and get a stall or a seat at its head.</summary>
public sealed partial class GameController
{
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

    /// <summary>
    /// Any table with a free seat. Before there is anything to cook, nobody sits down, nor while a lesson covers the first table:
    /// the first meal is there to be watched.
    /// </summary>
    public Task<bool> CanMoveTable(TorillGateWaittingArea currentTrans)
    {
        if (UserData.Cooking.cookingData.Count == 0 || TableUtil.PlayingFirstTableTutorial) return Task.FromResult(false);
        foreach (var table in new List<TableAreaGroup>(tableGroupArea).ShuffleEx())
        {
            if (table.GetNotBusyTable() is not { } seat) continue;
            HurryToOnlyTable(currentTrans.waitCat!).Customer_MoveTable(seat).Forget();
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

    /// <summary>While the street has only one table, guests and owner run, so that the first coins come soon.</summary>
    private static Cat HurryToOnlyTable(Cat cat)
    {
        if (!TableUtil.HasUnlocked(TableUtil.FirstTable + 1)) cat.Hurry();
        return cat;
    }

    private static void MoveUp(TorillGateWaittingArea spot, TorillGateWaittingArea ahead)
    {
        if (!ahead.IsFree) return;
        ahead.waitCat = spot.waitCat;
        spot.waitCat = null;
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
        catch (Exception failed) when (!token.IsCancellationRequested)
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
