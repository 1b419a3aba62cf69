namespace LadleLane.Tests;

/// <summary>Who joins next, and what it takes.</summary>
public sealed class HiringTests
{
    public HiringTests()
    {
        Street.Load();
        UserData.Info.Gold = 0;
        UserData.Info.CatPoint = 0;
    }

    [Fact]
    public void The_last_guest_of_the_table_is_never_offered()
    {
        UserData.Info.Gold = 1e40;
        UserData.Info.CatPoint = 10000;
        while (CatUtil.CanPurchase(CatCategory.Customer, FoodType.NONE) == StatusCode.OK) Assert.NotNull(CatUtil.CustomerPurchase());
        Assert.Equal(StatusCode.IS_MAX, CatUtil.CanPurchase(CatCategory.Customer, FoodType.NONE));
        Assert.Equal(CatUtil.GetBalanceCustomerCount() - 1, UserData.Cat.GetCatWithType(CatCategory.Customer).Count);
    }

    [Fact]
    public void Staff_costs_gold_and_asks_for_reputation()
    {
        var next = CatUtil.GetNextChefData(FoodType.SUSHI)!;
        Assert.Equal(StatusCode.GOLD_LACK, CatUtil.CanPurchase(CatCategory.Chef, FoodType.SUSHI));
        UserData.Info.Gold = next.EmploymentCost;
        Assert.Equal(StatusCode.CATPOINT_LACK, CatUtil.CanPurchase(CatCategory.Chef, FoodType.SUSHI));
        Assert.Null(CatUtil.ServerAndChefPurchase(CatCategory.Chef, FoodType.SUSHI));
        UserData.Info.CatPoint = next.RequiredStarCount;

        var chef = CatUtil.ServerAndChefPurchase(CatCategory.Chef, FoodType.SUSHI)!;

        Assert.Equal(("Chef", 2, next.CatShapeIdx[0], 0.0), (chef.catType, chef.food_type, chef.shape_id, UserData.Info.Gold));
        Assert.NotEqual(next, CatUtil.GetNextChefData(FoodType.SUSHI));
    }
}
