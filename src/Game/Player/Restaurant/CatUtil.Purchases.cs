namespace LadleLane.Game;

public static partial class CatUtil
{
    /// <summary>Also gives the first customers of a new game, so the limit of the customer screen isn't asked here.</summary>
    public static UCatData? CustomerPurchase()
    {
        if (GetNextCustomerData() is not { } next) return null;
        if (UserData.Info.CatPoint < next.RequiredStarCount || UserData.Info.Gold < next.RecruitCost) return null;
        Pay(next.RecruitCost, new(LogData.Category.CUSTOMER, LogData.SubCategory.CUSTOMER_PURCHASE, next.CustomerId));
        var cat = Join(CatCategory.Customer, FoodType.NONE, next.CatBaseShapeIdx);
        Deeds.Report(MissionType.JoinCustomer);
        return cat;
    }

    /// <summary>The cat walks in by itself: the restaurant looks for staff that isn't on the street yet.</summary>
    public static UCatData? ServerAndChefPurchase(CatCategory category, FoodType subCategory)
    {
        if (category == CatCategory.Customer) throw new InvalidOperationException("ERR");
        if (CanPurchase(category, subCategory) != StatusCode.OK) return null;
        var next = NextStaff(category, subCategory);
        if (next is not null) Pay(next.Cost, ReasonOf(category, next.Id));
        var cat = Join(category, subCategory, next?.Shape ?? 0);
        CountHired(category, (int)subCategory);
        return cat;
    }

    /// <summary>A chef as a gift.</summary>
    public static UCatData ChefPurchase(int serviceGroup, int? skinType = null) =>
        Join(CatCategory.Chef, (FoodType)serviceGroup, skinType ?? CatSkinUtil.GetRandomFreeSkinShape().Id);

    private static UCatData Join(CatCategory role, FoodType foodType, int shape) =>
        UserData.Cat.Insert(new UCatData { catType = role.ToString(), food_type = (int)foodType, shape_id = shape });

    private static void Pay(double cost, LogData reason) =>
        RewardTransactor.Transact(new RewardData(LogData.ItemId.gold, -cost, 0), reason);

    private static LogData ReasonOf(CatCategory role, int id) => role == CatCategory.Chef
        ? new(LogData.Category.CHEF, LogData.SubCategory.CHEF_PURCHASE, id)
        : new(LogData.Category.SERVER, LogData.SubCategory.SERVER_PURCHASE, id);

    private static void CountHired(CatCategory role, int foodType)
    {
        if (role == CatCategory.Chef) Deeds.Report(MissionType.JoinChef, 1, foodType);
        else if (role == CatCategory.Server) Deeds.Report(MissionType.JoinServer, 1, foodType);
    }
}
