namespace LadleLane.Tests;

/// <summary>The steps of one order, without a street.</summary>
public sealed class OrderTests
{
    private readonly OrderedDictionary<string, FoodProgress> orders = [];
    private readonly CookArea station = new SceneObject("Station").AddBehaviour(new CookArea { craftObjectParentTrans = new() });
    private readonly Cat cook = new(), server = new(), guest;
    private readonly FoodProgress order;

    public OrderTests()
    {
        TestGame.Start();
        guest = Scenes.Persistent.Add(new SceneObject("Guest")).AddBehaviour<Cat>();
        guest._foodProgress = order = new FoodProgress { UniqOrderId = "1", orderCat = guest };
        order.Place(orders);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void It_goes_from_the_cook_to_the_guest_with_or_without_a_rest_at_the_station(bool rests)
    {
        Assert.Equal((FoodState.ORDER_COMPLETE, order), (order.FoodState, orders["1"]));
        Cook(isDone: true);
        Assert.Equal((FoodState.COOK_PROGRESS, cook, true), (order.FoodState, order.chefCat, station.isBusy));
        if (rests) order.FinishCooking();
        Serve(isDone: true);
        Assert.Equal((FoodState.SERVER_MOVE_PROGRESS, server), (order.FoodState, order.serverCat));
        order.StartMeal();
        Assert.Equal((FoodState.EAT, 1), (order.FoodState, orders.Count));
        order.Close();
        Assert.Empty(orders);
    }

    [Fact]
    public void A_cook_who_breaks_off_leaves_the_order_and_the_station_to_the_next()
    {
        Cook(isDone: false);
        Assert.Equal((FoodState.ORDER_COMPLETE, null, false), (order.FoodState, order.chefCat, station.isBusy));
        Cook(isDone: true);
    }

    [Theory]
    [InlineData(true, FoodState.COOK_COMPLETE)]
    [InlineData(false, FoodState.ORDER_COMPLETE)]
    public void A_server_who_breaks_off_leaves_the_dish_to_the_next_and_a_lost_one_is_cooked_again(bool hasDish, FoodState after)
    {
        if (hasDish) guest.myTableFoodObject = new SceneObject("Dish").AddBehaviour<CatFood>();
        Cook(isDone: true);
        Serve(isDone: false);
        Assert.Equal((after, null), (order.FoodState, order.serverCat));
    }

    [Fact]
    public void Nobody_takes_what_is_in_other_hands_and_nothing_is_eaten_before_it_is_brought()
    {
        Assert.Throws<InvalidOperationException>(() => Serve(isDone: true));
        Cook(isDone: true);
        Assert.Throws<InvalidOperationException>(() => Cook(isDone: true));
        Assert.Throws<InvalidOperationException>(order.StartMeal);
        Serve(isDone: true);
        Assert.Throws<InvalidOperationException>(() => Serve(isDone: true));
        Assert.Equal((FoodState.SERVER_MOVE_PROGRESS, cook, server), (order.FoodState, order.chefCat, order.serverCat));
    }

    private void Cook(bool isDone) => Work(job => order.StartCooking(cook, station, job), isDone);

    private void Serve(bool isDone) => Work(job => order.StartServing(server, job), isDone);

    private static void Work(Action<Taken> start, bool isDone)
    {
        using var job = new Taken();
        start(job);
        if (isDone) job.Keep();
    }
}
