namespace LadleLane.Game;

/// <summary>The server's road: to the guest for its order, and to it again with the dish.</summary>
public sealed partial class Cat
{
    /// <summary>Walks to the customer's table and steps neatly into place beside it.</summary>
    public async Task Server_MoveToCustomer(Cat customer, CancellationToken token, CatState state, bool completeChangeWait)
    {
        var point = customer.myTable!.serverPoints[0];
        await CommonMoveTarget(point.Position, state, completeChangeWait: completeChangeWait, token: GetDisableToken);
        Object.SetParent(point);
        Tween.Kill(Object);
        Object.TweenLocalPosition(Vector3.Zero, DurationSec);
        Object.TweenLocalRotation(Quaternion.Identity, DurationSec);
        try
        {
            await Wait.Unscaled(0.5, token);
        }
        finally
        {
            Detach();
        }
        catState = CatState.WAIT;
    }

    public async Task Server_MoveToCustomerAndOrder(Cat customer, CancellationToken token)
    {
        using var taken = new Taken();
        (gotoWaitArea, isBusy) = (null, true);
        taken.GiveBack(() => GameController.Instance?.waitCustomer.Add(customer));
        taken.GiveBack(() => (isBusy, catState) = (false, CatState.WAIT));
        await Server_MoveToCustomer(customer, token, CatState.GOWING_TABLE, true);
        await customer.FoodOrder(this, token);
        taken.Keep();
        isBusy = false;
    }

    /// <summary>Brings a dish to its guest, who begins to eat.</summary>
    public async Task Server_Serving(FoodProgress foodInfo, CancellationToken token, bool isOwnerSelfDelivery)
    {
        using var taken = TakeDelivery(foodInfo);
        if (!isOwnerSelfDelivery)
            await CommonMoveTarget(foodInfo.FoodCookGroupArea!.serverPoint!.Position, token: GetDisableToken);
        var customer = foodInfo.orderCat!;
        if (!foodInfo.IsWanted || customer.myTableFoodObject is not { } dish) return;
        handsFood = dish;
        dish.Object.PutInto(rHandsTransform ?? Object);
        foodInfo.serverCat = this;
        await Server_MoveToCustomer(customer, token, CatState.WALK_WITH_FOOD, false);
        if (!foodInfo.IsWanted) return;
        dish.Object.PutInto(customer.myTable!.foodPoint);
        taken.Keep();
        (isBusy, handsFood) = (false, null);
        MissionUtil.AddValue(MissionType.CellFood, 1);
        GuideMissionUtil.AddValue_CellFoodWithCondition(foodInfo.orderFood, 1);
        customer.Customer_EatFood(token).Forget();
    }

    /// <summary>A delivery that fails leaves the dish at its station, where the next server takes it.</summary>
    private Taken TakeDelivery(FoodProgress order)
    {
        (gotoWaitArea, isBusy, order.FoodState) = (null, true, FoodState.SERVER_MOVE_PROGRESS);
        var taken = new Taken();
        taken.GiveBack(() => (isBusy, catState) = (false, CatState.WAIT));
        taken.GiveBack(() =>
        {
            PutDown(order.orderCat?.myTableFoodObject, order.FoodCookGroupArea?.foodPoint);
            (handsFood, order.FoodState) = (null, FoodState.COOK_COMPLETE);
        });
        return taken;
    }
}
