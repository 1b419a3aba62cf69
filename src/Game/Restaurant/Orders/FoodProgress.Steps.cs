namespace LadleLane.Game;

/// <summary>All steps that an order can take. Who works on it takes it for a job; when that breaks off, the order waits for the next one.</summary>
public sealed partial class FoodProgress
{
    private OrderedDictionary<string, FoodProgress>? list;

    public FoodState FoodState { get; private set; }

    /// <summary>It joins the orders under way, and waits for a cook.</summary>
    public void Place(OrderedDictionary<string, FoodProgress> orders)
    {
        GoOnTo(FoodState.ORDER_COMPLETE);
        list = orders;
        list.Add(UniqOrderId, this);
    }

    public void StartCooking(Cat cook, CookArea station, Taken job)
    {
        GoOnTo(FoodState.COOK_PROGRESS);
        (chefCat, FoodCookArea, FoodCookGroupArea) = (cook, station, station.GetParentGroup());
        station.isBusy = true;
        job.GiveBack(() => station.isBusy = false);
        job.GiveBack(WaitForCook);
    }

    /// <summary>The dish lies at its station and waits for a server. A cook that serves it too leaves this step out.</summary>
    public void FinishCooking() => GoOnTo(FoodState.COOK_COMPLETE);

    public void StartServing(Cat server, Taken job)
    {
        GoOnTo(FoodState.SERVER_MOVE_PROGRESS);
        serverCat = server;
        job.GiveBack(ReturnDish);
    }

    public void StartMeal()
    {
        GoOnTo(FoodState.CUSTOMER_RECEIVED);
        GoOnTo(FoodState.EAT);
    }

    /// <summary>Eaten or given up, it is no longer under way.</summary>
    public void Close() => list?.Remove(UniqOrderId);

    private void WaitForCook()
    {
        GoOnTo(FoodState.ORDER_COMPLETE);
        chefCat = null;
    }

    /// <summary>A dish that wasn't delivered goes back to its station for the next server; one that got lost is cooked again.</summary>
    private void ReturnDish()
    {
        serverCat = null;
        GoOnTo(Dish is null ? FoodState.ORDER_COMPLETE : FoodState.COOK_COMPLETE);
        FoodCookGroupArea?.PutDown(Dish);
    }

    private void GoOnTo(FoodState next)
    {
        if (!IsStep(FoodState, next)) throw new InvalidOperationException($"An order can't go from {FoodState} to {next}");
        FoodState = next;
    }

    private static bool IsStep(FoodState from, FoodState to) => to switch
    {
        FoodState.ORDER_COMPLETE => from is FoodState.NONE or FoodState.COOK_PROGRESS or FoodState.SERVER_MOVE_PROGRESS,
        FoodState.COOK_PROGRESS => from is FoodState.ORDER_COMPLETE,
        FoodState.COOK_COMPLETE => from is FoodState.COOK_PROGRESS or FoodState.SERVER_MOVE_PROGRESS,
        FoodState.SERVER_MOVE_PROGRESS => from is FoodState.COOK_PROGRESS or FoodState.COOK_COMPLETE,
        FoodState.CUSTOMER_RECEIVED => from is FoodState.SERVER_MOVE_PROGRESS,
        FoodState.EAT => from is FoodState.CUSTOMER_RECEIVED,
        _ => false,
    };
}
