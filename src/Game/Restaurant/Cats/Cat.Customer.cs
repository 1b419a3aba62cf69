namespace LadleLane.Game;

/// <summary>A guest's road: up the waiting line, to a seat, and home again.</summary>
public sealed partial class Cat
{
    private const float SlideTime = 0.75f;
    private const float ShortSlide = 0.3f;

    public TableArea? myTable;

    /// <summary>The bubble while it waits for somebody to take its order.</summary>
    public SceneObject? myCustomerOrderFoodWaitingTemplate;

    /// <summary>The bubble with the dish that it ordered.</summary>
    public SceneObject? myCustomerOrderFoodTemplate;
    public WorldPicture? myCustomerOrderFoodSpriteRenderer;

    private bool hasSaidGoodbye;

    public async Task Customer_MoveWaitLine(TorillGateWaittingArea gate, CatState state)
    {
        try
        {
            await CommonMoveTarget(gate.Object.Position, completeChangeWait: false, token: GetDisableToken);
        }
        finally
        {
            catState = CatState.WAIT_FOR_LINE;
        }
    }

    /// <summary>Takes the seat, sits down and waits for a server.</summary>
    public async Task Customer_MoveTable(TableArea tableArea)
    {
        using var taken = new Taken();
        (myTable, tableArea.myTableCat, tableArea.isBusy) = (tableArea, this, true);
        taken.GiveBack(LeaveUnserved);
        await CommonMoveTarget(tableArea.SitStepA_CatMovePoint.Position, completeChangeWait: false, token: GetDisableToken);
        await Customer_SitTable();
        myCustomerOrderFoodWaitingTemplate?.SetActive(true);
        GameController.Instance!.waitCustomer.Add(this);
        taken.Keep();
    }

    public async Task Customer_SitTable()
    {
        var seat = myTable!;
        await Wait.Frames();
        Object.SetParent(seat.SitStepB_CatMovePoint);
        Object.TweenLocalRotation(Quaternion.Identity, SlideTime);
        Object.TweenLocalPosition(Vector3.Zero, SlideTime);
        seat.chairAni.TweenPosition(seat.SitStepB_ChairMovePoint.Position, SlideTime);
        await Wait.Unscaled(SlideTime);
        Object.SetParent(seat.SitStepC_CatMovePoint);
        Object.TweenLocalPosition(Vector3.Zero, 0.1f);
        Play("Sit");
        await Wait.Unscaled(1);
        SlideWithChair(seat, seat.SitStepD_CatChairMovePoint);
        Play("Sit_Idle");
        Detach();
    }

    public async Task Customer_StandUpTable(CancellationToken token)
    {
        var seat = myTable!;
        await Wait.Frames(1, token);
        SlideWithChair(seat, seat.StandStepE_CatChairMovePoint);
        await Wait.Unscaled(ShortSlide, token);
        Play("Standup");
        Object.TweenPosition(seat.StandStepF_CatMovePoint.Position, DurationSec);
        Object.TweenLookAt(seat.StandStepF_CatMovePoint.Position, DurationSec);
        await Wait.Unscaled(0.6, token);
        seat.chairAni.TweenPosition(seat.StandStepG_ChairMovePoint.Position, ShortSlide);
        Detach();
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
        catch (OperationCanceledException)
        {
            return;
        }
        catch (Exception failed)
        {
            Log.Error("Catch in GotoHome", failed);
        }
        Pool.Despawn(Object);
    }

    /// <summary>Says once that this guest may come again.</summary>
    private void SayGoodbye()
    {
        if (hasSaidGoodbye || catType != CatCategory.Customer) return;
        hasSaidGoodbye = true;
        G.Msg.Publish(new GlobalMsg.OnDespawnCat(catIdx));
    }

    private void LeaveUnserved()
    {
        FreeSeat();
        HideBubbles();
        GoHomeIfHere();
    }

    private void FreeSeat()
    {
        if (myTable?.myTableCat != this) return;
        (myTable.myTableCat, myTable.isBusy) = (null, false);
    }

    private void HideBubbles()
    {
        myCustomerOrderFoodWaitingTemplate?.SetActive(false);
        myCustomerOrderFoodTemplate?.SetActive(false);
    }

    /// <summary>A guest that has left the street, or whose street has closed, needs no way home.</summary>
    private void GoHomeIfHere()
    {
        if (!IsRunning || !GameController.IsOpen) return;
        Detach();
        GotoHome().Forget();
    }

    private void SlideWithChair(TableArea seat, SceneObject point)
    {
        Object.TweenPosition(point.Position, ShortSlide);
        seat.chairAni.TweenPosition(point.Position, ShortSlide);
    }

    /// <summary>A scripted moment chooses its own animation.</summary>
    private void Play(string animation)
    {
        catState = CatState.EMPTY;
        if (anim is not null) AnimationUtil.SetCatAnimation(anim, animation);
    }
}
