namespace LadleLane.Game;

/// <summary>Ordering, eating and paying at a table.</summary>
public sealed partial class Cat
{
    public FoodProgress _foodProgress = new();

    /// <summary>The dish that was made for this guest, wherever it is.</summary>
    public CatFood? myTableFoodObject;

    public FoodType myFoodType => _foodProgress.orderFood;

    /// <summary>Tells the cat beside the table what it would like.</summary>
    private async Task FoodOrder(Cat servingCat, CancellationToken token)
    {
        await servingCat.CountDown(DefaultUtil.GetDefaultIntValue("order_time", 0), token);
        if (!HasSeat) return;
        var street = GameController.Instance!;
        street.cookGroupArea.ShuffleEx();
        if (UserData.Cooking.GetRandomOrderFood() is not { } dish)
        {
            LeaveUnserved();
            return;
        }
        _foodProgress = new FoodProgress
        {
            UniqOrderId = Chance.NewId().ToString(),
            orderCat = this,
            orderFoodCookingId = dish.id,
            orderFood = (FoodType)dish.food_type,
        };
        ShowOrder(dish.id);
        SoundController.PlayThere("Cat_Orders", Object);
        _foodProgress.Place(street.foodProgresses);
    }

    /// <summary>From the first bite to the way out. Whatever goes wrong, the seat is free again and nobody pays twice.</summary>
    private async Task Customer_EatFood(CancellationToken token)
    {
        using var taken = new Taken();
        taken.GiveBack(LeaveTable);
        var seat = myTable!;
        seat.catFoodGold?.Show(false);
        using (Props.Borrow(EffectController.GetEatYumEffect, Object)) await Eat(token);
        using (Props.Borrow(EffectController.GetEatEndEffect, Object))
        {
            TakeDishAway();
            FreeSeat();
            LeaveTip(seat);
            _foodProgress.Close();
            Pay(_foodProgress.foodPrice);
            using var coin = Props.Borrow(EffectController.GetEatFoodCoin, seat.foodPoint);
            coin.Thing?.Get<CatFood>()?.Setting(_foodProgress.foodPrice, false);
            JingleIfSeen(_foodProgress.FoodCookArea);
            await Customer_StandUpTable(token);
        }
        SayGoodbye();
        taken.Keep();
        EndEatAction(token).Forget();
    }

    private async Task Eat(CancellationToken token)
    {
        HideBubbles();
        _foodProgress.StartMeal();
        using var cutlery = HoldCutlery();
        Play("Eat_Sit_Common");
        var usual = DefaultUtil.GetDefaultFloatValue("eat_time", 0);
        var seconds = FoodUtil.ApplyBonusPrice(usual, -BuffController.GetTotalAbilityValue("customer_eat_speed", 0));
        myTableFoodObject?.EatUp(seconds);
        await CountDown(seconds, token);
    }

    private Taken HoldCutlery()
    {
        var name = myTableFoodObject?.cutlery;
        var held = new Taken();
        ShowProp(name, rHandsObjectCaching, rHandsTransform, true);
        held.GiveBack(() => ShowProp(name, rHandsObjectCaching, rHandsTransform, false));
        return held;
    }

    private void LeaveTable()
    {
        TakeDishAway();
        _foodProgress.Close();
        LeaveUnserved();
    }

    private void TakeDishAway()
    {
        myTableFoodObject?.DeSpawn();
        myTableFoodObject = null;
    }

    private void LeaveTip(TableArea seat)
    {
        if (FoodUtil.GetFoodTip(_foodProgress) is not (true, > 0 and var tip) || seat.catFoodGold is not { } coins) return;
        coins.SetGold(tip);
        coins.ShowGold();
    }

    private void Pay(double price)
    {
        RewardTransactor.Transact(
            new RewardData(LogData.ItemId.gold, price, 0),
            new LogData(LogData.Category.CUSTOMER, LogData.SubCategory.CUSTOMER_FOOD_PRICE, catIdx));
        FoodUtil.OnFoodSell();
    }

    private static void JingleIfSeen(CookArea? station)
    {
        if (station is not null && station.IsInView) SoundController.PlaySfx("Take_Group_Of_Coins", true);
    }
}
