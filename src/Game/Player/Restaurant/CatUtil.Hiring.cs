namespace LadleLane.Game;

/// <summary>Cats join strictly in the order of their tables: how many the player has is the place in the table.</summary>
public static partial class CatUtil
{
    public static CustomerInfo? GetCustomerInfo(int customerId) =>
        TableDataManager.dicCustomerInfo.Values.FirstOrDefault(row => row.CustomerId == customerId);

    /// <summary>Who a regular is, since they come in the table's order. None for the owner and the staff.</summary>
    public static CustomerInfo? GetCustomerOf(int catIdx) =>
        TableDataManager.dicCustomerInfo.Values.ElementAtOrDefault(
            UserData.Cat.GetCatWithType(CatCategory.Customer).FindIndex(cat => cat.idx == catIdx));

    public static int GetBalanceCustomerCount() => TableDataManager.dicCustomerInfo.Count;

    public static List<int> GetAllCustomerShape() =>
        [.. TableDataManager.dicCustomerInfo.Values.Select(row => row.CatBaseShapeIdx).Distinct()];

    public static CustomerInfo? GetNextCustomerData() =>
        TableDataManager.dicCustomerInfo.Values.Skip(Owned(CatCategory.Customer, FoodType.NONE)).FirstOrDefault();

    public static ChefInfo? GetNextChefData(FoodType foodType) =>
        ChefsOf(foodType).Skip(Owned(CatCategory.Chef, foodType)).FirstOrDefault();

    public static WaiterInfo? GetNextWaiterData(FoodType foodType) =>
        WaitersOf(foodType).Skip(Owned(CatCategory.Server, foodType)).FirstOrDefault();

    public static StatusCode CanPurchase(CatCategory target, FoodType foodType) => target switch
    {
        CatCategory.Chef => CanHire(target, foodType, ChefsOf(foodType).Count()),
        CatCategory.Server => CanHire(target, foodType, WaitersOf(foodType).Count()),
        CatCategory.Customer => CanInvite(),
        _ => StatusCode.OK,
    };

    public static bool HasAnyCanPurchaseCustomer() => CanPurchase(CatCategory.Customer, FoodType.NONE) == StatusCode.OK;

    public static bool HasAnyCanPurchaseChef() => CanHireAny(CatCategory.Chef);

    public static bool HasAnyCanPurchaseWaiter() => CanHireAny(CatCategory.Server);

    public static bool HasAnyCanPurchaseChefOrWaiter() => HasAnyCanPurchaseChef() || HasAnyCanPurchaseWaiter();

    private static bool CanHireAny(CatCategory role)
    {
        for (var food = FoodType.FRIED; food < FoodType.Max; food++)
            if (CanPurchase(role, food) == StatusCode.OK) return true;
        return false;
    }

    private static StatusCode CanHire(CatCategory role, FoodType foodType, int rows)
    {
        if (Owned(role, foodType) > rows) return StatusCode.UNDEFINED;
        if (NextStaff(role, foodType) is not { } next) return StatusCode.IS_MAX;
        if (UserData.Info.Gold < next.Cost) return StatusCode.GOLD_LACK;
        return UserData.Info.CatPoint < next.RequiredPoints ? StatusCode.CATPOINT_LACK : StatusCode.OK;
    }

    /// <summary>The last customer of the table is never offered.</summary>
    private static StatusCode CanInvite()
    {
        if (Owned(CatCategory.Customer, FoodType.NONE) >= GetBalanceCustomerCount() - 1) return StatusCode.IS_MAX;
        var next = GetNextCustomerData()!;
        if (UserData.Info.CatPoint < next.RequiredStarCount) return StatusCode.CATPOINT_LACK;
        return UserData.Info.Gold < next.RecruitCost ? StatusCode.GOLD_LACK : StatusCode.OK;
    }

    private static Candidate? NextStaff(CatCategory role, FoodType foodType) => role switch
    {
        CatCategory.Chef when GetNextChefData(foodType) is { } chef =>
            new(chef.ChefId, chef.EmploymentCost, chef.RequiredStarCount, chef.CatShapeIdx[0]),
        CatCategory.Server when GetNextWaiterData(foodType) is { } waiter =>
            new(waiter.WaiterId, waiter.EmploymentCost, waiter.RequiredStartCount, waiter.CatShapeIdx[0]),
        _ => null,
    };

    private static IEnumerable<ChefInfo> ChefsOf(FoodType foodType) =>
        TableDataManager.dicChefInfo.Values.Where(row => row.FoodType == (int)foodType);

    private static IEnumerable<WaiterInfo> WaitersOf(FoodType foodType) =>
        TableDataManager.dicWaiterfInfo.Values.Where(row => row.FoodType == (int)foodType);

    private static int Owned(CatCategory role, FoodType foodType) => UserData.Cat.GetCatCountWithFoodType(role, foodType);

    private sealed record Candidate(int Id, double Cost, int RequiredPoints, int Shape);
}
