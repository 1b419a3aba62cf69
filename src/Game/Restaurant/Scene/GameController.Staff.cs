namespace LadleLane.Game;

/// <summary>Brings hired cats to the street and gives them and the owner cat their work.</summary>
public sealed partial class GameController
{
    /// <summary>Seconds for which a seated guest lets later ones order before it.</summary>
    private const double GuestPatience = 60;

    private readonly Staff chefs = new();
    private readonly Staff servers = new();

    public List<Cat> chefList => chefs.Cats;
    public List<Cat> serverList => servers.Cats;
    public List<int> spawnCatChefIdx => chefs.Indexes;
    public List<int> spawnCatServerIdx => servers.Indexes;
    public int chefIdx => chefs.Turn;
    public int serverIdx => servers.Turn;

    public Task StartChefLogic(CancellationToken token)
    {
        SpawnChef(token).Forget();
        ChefProcessLogic(token).Forget();
        return Task.CompletedTask;
    }

    public Task StartServerLogic(CancellationToken token)
    {
        SpawnServer(token).Forget();
        ServerProcessLogic(token).Forget();
        return Task.CompletedTask;
    }

    public Task SpawnChef(CancellationToken token) =>
        Repeat(() => SpawnStaff(CatCategory.Chef, chefs, token), nextSpawnCatFsmDelay, token);

    public Task SpawnServer(CancellationToken token) =>
        Repeat(() => SpawnStaff(CatCategory.Server, servers, token), nextSpawnCatFsmDelay, token);

    public async Task ChefProcessLogic(CancellationToken token)
    {
        var pass = () =>
        {
            GiveCooking(token);
            chefs.SendFreeOnesToRest();
        };
        while (true)
        {
            Guarded(pass);
            await Wait.Unscaled(1, token);
        }
    }

    public async Task ServerProcessLogic(CancellationToken token)
    {
        var everybodyIsBusy = false;
        var takeOrders = () => { everybodyIsBusy = !OrderProgress(token); };
        var serve = () =>
        {
            GiveServing(token);
            servers.SendFreeOnesToRest();
        };
        while (true)
        {
            Guarded(takeOrders);
            if (everybodyIsBusy) await Wait.Frames(1, token);
            Guarded(serve);
            await Wait.Frames(1, token);
        }
    }

    private async Task SpawnStaff(CatCategory role, Staff staff, CancellationToken token)
    {
        if (!IsAnyoneMissing(role, staff.Indexes)) return;
        foreach (var record in UserData.Cat.GetCatWithType(role).ToArray())
            if (!staff.Indexes.Contains(record.idx)) await Guarded(() => Spawn(record.idx, staff), token);
    }

    private async Task Spawn(int catIdx, Staff staff)
    {
        using var taken = staff.Claim(catIdx);
        var cat = await LoadCommonCat(catIdx, null);
        if (staff == chefs) cat.Object.SetParent(Object);
        cat.RegisterCatCategory();
        taken.Keep();
    }

    /// <summary>Walks the orders as long as there is somebody to cook.</summary>
    private void GiveCooking(CancellationToken token)
    {
        foreach (var order in Waiting(FoodState.ORDER_COMPLETE))
        {
            if (chefs.FindFree(OwnerCat) is not { } cook) return;
            if (FreeStation(order.orderFoodCookingId) is not { } station) continue;
            cook.Chef_MoveCookingTable(station, order, token).Forget();
            chefs.Advance(cook);
        }
    }

    /// <summary>False when nobody is free to go.</summary>
    private bool OrderProgress(CancellationToken token)
    {
        for (var left = waitCustomer.Count; left > 0; left--)
        {
            if (servers.FindFree(OwnerCat) is not { } server) return false;
            var customer = NextToOrder();
            waitCustomer.Remove(customer);
            HurryToOnlyTable(server).Server_MoveToCustomerAndOrder(customer, token).Forget();
            servers.Advance(server);
        }
        return true;
    }

    /// <summary>The latest guest. But with few servers there is always a later one, and the earliest would sit there for ever.</summary>
    private Cat NextToOrder() => Clocks.Unscaled - waitCustomer[0].WaitingSince > GuestPatience ? waitCustomer[0] : waitCustomer[^1];

    private void GiveServing(CancellationToken token)
    {
        foreach (var order in Waiting(FoodState.COOK_COMPLETE))
        {
            if (order.FoodCookGroupArea is null || servers.FindFree(OwnerCat) is not { } server) return;
            HurryToOnlyTable(server).Server_Serving(order, token, false).Forget();
            servers.Advance(server);
        }
    }

    private CookArea? FreeStation(int cookingId)
    {
        foreach (var group in cookGroupArea)
            if (group.id == cookingId)
                foreach (var area in group._cookAreas)
                    if (area is { IsUnlocked: true, Initialize: true, isBusy: false }) return area;
        return null;
    }
}
