namespace LadleLane.Game;

/// <summary>A guest's coming and going: up the waiting line, and home again.</summary>
public sealed partial class Cat
{
    /// <summary>About as long as the line takes to call a guest on, so that it walks up an empty line without stopping.</summary>
    private const float MoveUpTime = 0.3f;

    private bool hasSaidGoodbye;

    public async Task Customer_MoveWaitLine(TorillGateWaittingArea gate, CatState state)
    {
        try
        {
            await CommonMoveTarget(gate.Object.Position, completeChangeWait: false, token: GetDisableToken);
            StepOnto(gate.Object, MoveUpTime);
        }
        finally
        {
            catState = CatState.WAIT_FOR_LINE;
        }
    }

    /// <summary>Out by the way it came in, and back into the pool. It never fails: a guest has to get home.</summary>
    public async Task GotoHome()
    {
        SayGoodbye();
        try
        {
            if (GameController.Instance?._waittingTrans is not [var head, .., var entry]) return;
            await CommonMoveTarget([head.Object, entry.Object], token: GetDisableToken);
        }
        catch (Exception failed)
        {
            Log.Info($"Catch in GotoHome \n{failed}");
            if (failed is OperationCanceledException) return;
        }
        Pool.Despawn(Object);
    }

    /// <summary>Announces, only once, that this guest may be spawned again.</summary>
    private void SayGoodbye()
    {
        if (hasSaidGoodbye || catType != CatCategory.Customer) return;
        hasSaidGoodbye = true;
        G.Msg.Publish(new GlobalMsg.OnDespawnCat(catIdx));
    }

    /// <summary>A guest that has left the street, or whose street has closed, needs no way home.</summary>
    public void GoHomeIfHere()
    {
        if (!IsRunning || !GameController.IsOpen) return;
        Detach();
        GotoHome().Forget();
    }
}
