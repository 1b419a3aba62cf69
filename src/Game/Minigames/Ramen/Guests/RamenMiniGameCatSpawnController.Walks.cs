namespace LadleLane.Game;

/// <summary>Out of one doorway to a seat, and into the other when the meal is over.</summary>
public sealed partial class RamenMiniGameCatSpawnController
{
    private const float LegTime = 3, DoorTime = 0.9f, TurnQuickness = 12;

    /// <summary>Who leaves turns here, seen from where the next guest turns in: the two would meet head on.</summary>
    private static readonly Vector3 giveWay = new(-0.6f, 0, -0.7f);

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
        await Walk(cat, wayIn.step.Position, DoorTime, token);
        await Walk(cat, seat.RootPosition.Position, LegTime - DoorTime, token);
        await Walk(cat, seat.CounterPosition.Position, LegTime, token);
        Play.AddGuestEvent(cat, seat.Index);
    }

    private async Task WalkOut(Cat cat, RamenMinigameGusetSlot seat, CancellationToken token)
    {
        await Walk(cat, seat.RootPosition.ToWorld(giveWay), LegTime, token);
        await Walk(cat, wayOut.step.Position, LegTime - DoorTime, token);
        wayOut.Stir();
        await Walk(cat, wayOut.inside.Position, DoorTime, token);
        SendHome(cat);
    }

    private async Task Walk(Cat cat, Vector3 to, float seconds, CancellationToken token)
    {
        var from = cat.Object.Position;
        var heading = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.Atan2(to.X - from.X, to.Z - from.Z));
        cat.SetState(CatState.GOWING_TABLE);
        for (var time = 0f; time < seconds; time += Step)
        {
            cat.Object.Position = Vector3.Lerp(from, to, time / seconds);
            cat.Object.Rotation = Quaternion.Slerp(cat.Object.Rotation, heading, Math.Min(1, Step * TurnQuickness));
            await Wait.Frames(1, token);
        }
    }
}
