namespace LadleLane.Tests;

internal sealed partial class Newcomer
{
    private static IEnumerable<(int Index, TrainingInfo Row)> Trainings => TableDataManager.dicTrainingInfo.Values.Index();

    /// <summary>Of the dishes that earn most, the one whose recipe is cheapest.</summary>
    private static int NextRecipe => UserData.Cooking.GetAllCooking().OrderByDescending(station => CookingUtil.GetFoodPrice(station.id))
        .Take(3).MinBy(station => RecipeUtil.GetRecipeResearchUpgradePrice(station.id))!.id;

    private void Grow()
    {
        Chore(HudPlace.Training, 120, () => Trainings.Any(entry => IsWorthIt(entry.Row)), Train);
        Chore(HudPlace.Recipes, 240, () => AutoUpgradeUtil.CanShow && CanResearch(), Research);
        Chore(HudPlace.Gacha, OnceASitting, () => IsKeen || UserData.Info.Gem >= GachaUtil.Gacha3DiaPrice, Draw);
        Chore(HudPlace.Outfits, 300, EquipmentUtil.HasAnyUpgradeable, RaiseBelongings);
        if (!GuideWants(MissionType.EquipmentGacha) && !GuideWants(MissionType.PurchaseCookingSkin))
            Buy("gems", Offer.ForGems(), UserData.Info.Gem);
        Buy("leaves", Offer.ForLeaves(), UserData.Info.CatLeaf);
    }

    private bool IsWorthIt(TrainingInfo row)
    {
        var price = TrainingUtil.GetTrainingAbilityPriceTargetLevel(row.AbilityId, UserData.Info.GetTrainingAbility(row.AbilityId));
        return TrainingUtil.CanUpgrade(row.AbilityId) == StatusCode.OK && price < Diary.Income / 4 && CanSpare(price);
    }

    private bool Train() => Trainings.Sum(entry =>
        Repeat(10, () => IsWorthIt(entry.Row) && hand.Press(Hand.Row("upgradeBtn", entry.Index)))) > 0;

    private static bool CanResearch() => RecipeUtil.UpgradePreSearch(NextRecipe).affordable;

    private bool Research() => Repeat(PressesAtOnce, () => CanResearch() && hand.PressInTurn($"recipe {NextRecipe}/upgradeBtn")) > 0;

    /// <summary>The day's draws for a film, and three for gems.</summary>
    private bool Draw()
    {
        var draws = IsKeen ? Repeat(GachaUtil.GetAdsFreeGachaCount(), () => Draw("singleBtn")) : 0;
        return UserData.Info.Gem >= GachaUtil.Gacha3DiaPrice && Draw("tripleBtn") || draws > 0;
    }

    private bool Draw(string button) => hand.PressInTurn(button) && hand.Agree() && hand.SitThroughFilm()
        && Repeat(40, () => Screens.FindPressable("Gacha Popup/Close") is null && hand.PressWhenThere("Gacha Popup/tap", 8)) > 0;

    private bool RaiseBelongings() => BelongingsUtil.GetAll().Where(row => EquipmentUtil.UpgradeOrClaim(row.ItemId)).ToList().Count(row =>
    {
        var isOpen = hand.PressInTurn($"tabs/{row.ItemId.TrimEnd("0123456789".ToCharArray())}", $"grid/{row.ItemId}");
        var isRaised = isOpen && hand.PressInTurn("actionBtn");
        hand.BackTo(BelongingsPopup.popupName);
        return isRaised;
    }) > 0;

    private static int Repeat(int atMost, Func<bool> deed)
    {
        var times = 0;
        while (times < atMost && deed()) times++;
        return times;
    }
}
