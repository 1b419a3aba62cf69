namespace LadleLane.Game;

/// <summary>A guest sits down at a table, and gets up again.</summary>
public sealed partial class Cat
{
    private const float SlideTime = 0.75f;
    private const float ShortSlide = 0.3f;

    public TableArea? myTable;

    /// <summary>When it began to wait for somebody to take its order, in unscaled time.</summary>
    public double WaitingSince { get; private set; }

    /// <summary>From the moment that it is sent to a seat until its last bite.</summary>
    public bool HasSeat => myTable?.myTableCat == this;

    /// <summary>Takes the seat, sits down and waits for a server.</summary>
    public async Task Customer_MoveTable(TableArea tableArea)
    {
        using var taken = new Taken();
        myTable = tableArea;
        tableArea.myTableCat = this;
        tableArea.isBusy = true;
        taken.GiveBack(LeaveUnserved);
        await CommonMoveTarget(tableArea.SitStepA_CatMovePoint.Position, completeChangeWait: false, token: GetDisableToken);
        await Customer_SitTable();
        WaitForServer();
        taken.Keep();
    }

    private async Task Customer_SitTable()
    {
        var seat = myTable!;
        await Wait.Frames(1, Alive);
        Tween.Kill(Object);
        Object.SetParent(seat.SitStepB_CatMovePoint);
        Object.TweenLocalRotation(Quaternion.Identity, SlideTime);
        Object.TweenLocalPosition(Vector3.Zero, SlideTime);
        seat.chairAni.TweenPosition(seat.SitStepB_ChairMovePoint.Position, SlideTime);
        await Wait.Seconds(SlideTime, Alive);
        Object.SetParent(seat.SitStepC_CatMovePoint);
        Object.TweenLocalPosition(Vector3.Zero, 0.1f);
        Play("Sit");
        await Wait.Seconds(1, Alive);
        SlideWithChair(seat, seat.SitStepD_CatChairMovePoint);
        Play("Sit_Idle");
        Detach();
    }

    private async Task Customer_StandUpTable(CancellationToken token)
    {
        var seat = myTable!;
        await Wait.Frames(1, token);
        SlideWithChair(seat, seat.StandStepE_CatChairMovePoint);
        await Wait.Seconds(ShortSlide, token);
        Play("Standup");
        Object.TweenPosition(seat.StandStepF_CatMovePoint.Position, DurationSec);
        Object.TweenLookAt(seat.StandStepF_CatMovePoint.Position, DurationSec);
        await Wait.Seconds(0.6, token);
        seat.chairAni.TweenPosition(seat.StandStepG_ChairMovePoint.Position, ShortSlide);
        Detach();
    }

    private void WaitForServer()
    {
        if (!HasSeat) return;
        myCustomerOrderFoodWaitingTemplate?.SetActive(true);
        WaitingSince = Clocks.Unscaled;
        GameController.Instance?.waitCustomer.Add(this);
    }

    private void LeaveUnserved()
    {
        FreeSeat();
        HideBubbles();
        GoHomeIfHere();
    }

    private void FreeSeat()
    {
        if (HasSeat) (myTable!.myTableCat, myTable.isBusy) = (null, false);
    }

    private void SlideWithChair(TableArea seat, SceneObject point)
    {
        Object.TweenPosition(point.Position, ShortSlide);
        seat.chairAni.TweenPosition(point.Position, ShortSlide);
    }
}
