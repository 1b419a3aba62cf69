namespace LadleLane.Game;

/// <summary>A guest's road at a street stall: it orders, eats standing, pays and leaves.</summary>
public sealed partial class Cat
{
    private const float TurnTime = 0.25f;

    public async Task Customer_MoveStreetRestaurant(StreetRestaurantLine tableArea, CancellationToken token)
    {
        var hasPaid = false;
        try
        {
            using (Stand(tableArea))
            {
                await Wait.Frames(1, token);
                await CommonMoveTarget(tableArea.Object.Position, token: GetDisableToken);
                await TurnTo(tableArea);
                await CountDown(DefaultUtil.GetDefaultIntValue("order_time", 0), token);
                catState = CatState.WAIT;
                await tableArea.GetParent()!.Order();
                await EatSnack(tableArea.GetParent()!, token);
            }
            PaySnack(tableArea.GetParent()!.parentId);
            hasPaid = true;
            Detach();
            await CommonMoveTarget(GameController.Instance!._waittingTrans[^1].Object.Position, token: GetDisableToken);
            SayGoodbye();
            Pool.Despawn(Object);
        }
        catch (Exception failed)
        {
            if (failed is not OperationCanceledException) Log.Error("A guest's visit to a stall failed", failed);
            if (hasPaid) GoHomeIfHere();
            else TryAnotherStall(token);
        }
    }

    /// <summary>The place is known to be this cat's until the scope ends, so the stall doesn't take the cat with it when it changes.</summary>
    private Taken Stand(StreetRestaurantLine place)
    {
        var taken = new Taken();
        (place.isBusy, place.customer) = (true, this);
        taken.GiveBack(() =>
        {
            (place.isBusy, place.customer) = (false, null);
            place.GetParent()?.RefreshIdleAnimation();
        });
        return taken;
    }

    private async Task TurnTo(StreetRestaurantLine place)
    {
        Object.SetParent(place.Object);
        Tween.Kill(Object);
        Object.TweenLocalPosition(Vector3.Zero, TurnTime);
        await Object.TweenLocalRotation(Quaternion.Identity, TurnTime).Finished();
    }

    private async Task EatSnack(StreetRestaurant stall, CancellationToken token)
    {
        Play("Eat_BoongUr_Making");
        using var snack = Props.Borrow(Props.Template(stall.CookingData?.FoodResourceName ?? ""), rHandsTransform ?? Object);
        handsFood = snack.Thing!.AddOrGetComponent<CatFood>();
        var seconds = DefaultUtil.GetDefaultIntValue("eat_time", 0);
        handsFood.EatUp(seconds);
        await CountDown(seconds, token);
        handsFood = null;
    }

    private void PaySnack(int cookingId)
    {
        MissionUtil.AddValue(MissionType.CellFood, 1);
        GuideMissionUtil.AddValue_CellFoodWithCondition(FoodType.ALL_IN_ONE, 1);
        Pay(FoodUtil.GetFoodPrice(new FoodProgress { orderFoodCookingId = cookingId }));
    }

    private void TryAnotherStall(CancellationToken token)
    {
        if (!IsRunning || !GameController.IsOpen) return;
        Detach();
        GameController.Instance!.ReSearchStreetRestaurant(this, token).Forget();
    }
}
