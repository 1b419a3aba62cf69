namespace LadleLane.Tests;

/// <summary>One station, one table and only the owner cat to work.</summary>
public sealed class MealTests
{
    private readonly GameController street;

    public MealTests()
    {
        Street.Load();
        Street.Set("default_tip_percent", "0");
        Street.Set("perfect_food", "1");
        TableDataManager.dicCookingInfo["1"].StartFoodCost = 10;
        street = Street.Open();
    }

    [Fact]
    public void A_tap_on_a_tip_finds_the_coins_and_not_the_table_below()
    {
        UserData.Table.Create(1, 0);
        Street.Run(1);
        foreach (var seat in street.tableGroupArea.Single(table => table.id == 1)._tableAreas)
        {
            var coins = seat.catFoodGold!;
            coins.SetGold(5);
            coins.ShowGold();
            Assert.Same(coins, Picking.At(OrthoCamera.Main!.WorldToScreen(coins.Object.Position))?.Object.Get<CatFoodGold>());
            coins.Collect();
        }
    }

    [Fact]
    public void Every_meal_pays_exactly_its_price_and_only_while_somebody_works()
    {
        UserData.Table.Create(1, 0);
        Assert.False(Street.RunUntil(() => street.tableGroupArea.Any(table => table._tableAreas.Any(seat => seat.myTableCat is not null)), 120));
        UserData.Cooking.Create(1);
        var pays = new List<double>();
        RewardTransactor.OnCurrencyAdd += (id, count) => { if (id == "gold") pays.Add(count); };

        Assert.True(Street.RunUntil(() => pays.Count >= 10, 300), Street.Describe(street));
        Assert.All(pays, gold => Assert.Equal(20, gold));

        Assert.True(Street.RunUntil(() => !street.OwnerCat!.isBusy, 60));
        street.OwnerCat!.isBusy = true;
        Street.Run(30);
        pays.Clear();
        Street.Run(60);
        Assert.Empty(pays);
        street.OwnerCat.isBusy = false;
        Assert.True(Street.RunUntil(() => pays.Count > 0, 60));
    }
}
