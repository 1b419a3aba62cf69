namespace LadleLane.Game;

/// <summary>Out of one doorway to a seat, and into the other when the meal is over.</summary>
public sealed partial class RamenMiniGameCatSpawnController
{
    private const float WayTime = 6, DoorTime = 0.9f, TurnQuickness = 12;

    /// <summary>Who leaves turns here, seen from where the next guest turns in: the two would meet head on.</summary>
    private static readonly Vector3 giveWay = new(0.6f, 0, -0.7f);

    public Doorway wayIn = null!, wayOut = null!;

    public void LeaveCat(Cat cat, int index)
    {
        WalkOut(cat, Play._gusetSlotArray[index], _timerTokenSource.Token).Forget();
        WaitingBeginMove(_waittingTrans[0]);
    }

    private void WaitingBeginMove(TorillGateWaittingArea spot)
    {
        var index = Play.GetEmptyGeustCatSlotIndex();
        if (spot.waitCat is not { } cat || index == RamenMiniGameController.NoSeat) return;
        spot.waitCat = null;
        Play.LinkGuestCatData(cat, index);
        WalkIn(cat, Play._gusetSlotArray[index], _timerTokenSource.Token).Forget();
    }

    private async Task WalkIn(Cat cat, RamenMinigameGusetSlot seat, CancellationToken token)
    {
        wayIn.Stir();
        await Walk(cat, WayTime, [wayIn.step.Position, seat.RootPosition.Position, seat.CounterPosition.Position], token);
        Play.AddGuestEvent(cat, seat.Index);
    }

    private async Task WalkOut(Cat cat, RamenMinigameGusetSlot seat, CancellationToken token)
    {
        await Walk(cat, WayTime - DoorTime, [seat.RootPosition.ToWorld(giveWay), wayOut.step.Position], token);
        wayOut.Stir();
        await Walk(cat, DoorTime, [wayOut.inside.Position], token);
        SendHome(cat);
    }

    /// <summary>At an even pace that gets it there in time.</summary>
    private async Task Walk(Cat cat, float seconds, Vector3[] corners, CancellationToken token)
    {
        cat.SetState(CatState.GOWING_TABLE);
        var pace = corners.Prepend(cat.Object.Position).Zip(corners, Vector3.Distance).Sum() / seconds;
        foreach (var corner in corners) await WalkStraight(cat, corner, Vector3.Distance(cat.Object.Position, corner) / pace, token);
    }

    private async Task WalkStraight(Cat cat, Vector3 to, float seconds, CancellationToken token)
    {
        var from = cat.Object.Position;
        var heading = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.Atan2(to.X - from.X, to.Z - from.Z));
        for (var time = 0f; time < seconds; time += Step)
        {
            cat.Object.Position = Vector3.Lerp(from, to, time / seconds);
            cat.Object.Rotation = Quaternion.Slerp(cat.Object.Rotation, heading, Math.Min(1, Step * TurnQuickness));
            await Wait.Frames(1, token);
        }
    }
}
