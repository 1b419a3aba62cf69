namespace LadleLane.Tests;

/// <summary>A new player who does what the lessons ask, and between them builds, hires and improves, all by presses.</summary>
internal sealed class Learner(Sitting game)
{
    private const double Glance = 4;

    private readonly Hand hand = new(game);

    private static double Gold => UserData.Info.Gold;

    public void PlayUntil(Func<bool> done, double minutes)
    {
        for (var end = Clocks.Unscaled + minutes * 60; !done() && Clocks.Unscaled < end; game.Run(Glance))
        {
            hand.BackToTheStreet();
            _ = OpenArea() || Build() || Hire() || Invite() || Improve();
        }
    }

    private bool OpenArea() =>
        Scenes.All<MapAreaOpenEffect>().FirstOrDefault(sign => sign.IsRunning && sign.CanPurchase()) is { } lit && hand.TapOnStreet(lit.Object);

    private bool Build()
    {
        if (CookingUtil.GetAll().FirstOrDefault(dish => CookingUtil.CanUnlock(dish.CookingId, 0) && dish.BuildGold <= Gold) is { } station)
            return hand.TapOnStreet(new StationBuilding(station.CookingId).OnStreet!) && hand.PressWhenThere("purchaseButton");
        return TableUtil.GetAll().FirstOrDefault(row => TableUtil.CanUnlock(row.TableId) && row.BuildCost <= Gold) is { } table
            && hand.TapOnStreet(new TableBuilding(table.TableId).OnStreet!) && hand.PressWhenThere("purchaseButton");
    }

    private bool Hire()
    {
        foreach (var (role, tab, row) in new[] { (CatCategory.Chef, EmploymentPopup.Chefs, "chef"), (CatCategory.Server, EmploymentPopup.Servers, "waiter") })
            foreach (var kind in StaffOffer.FirstOfEachKind(role).Select(first => first.FoodType))
                if (CatUtil.CanPurchase(role, kind) == StatusCode.OK)
                    return hand.Press("HUD/EmploymentButton") && hand.PressWhenThere($"employmentTabs/{tab}")
                        && hand.PressWhenThere($"{row} {(int)kind}/employmentBtn");
        return false;
    }

    private bool Invite() => CatUtil.CanPurchase(CatCategory.Customer, FoodType.NONE) == StatusCode.OK
        && hand.Press("HUD/CustomerPopupButton") && hand.PressWhenThere("Customer Popup/goBtn");

    private bool Improve()
    {
        var presses = 0;
        while (presses < 20 && AutoUpgradeUtil.GetLowestCooking().gold <= Gold && hand.Press("HUD/_cookAutoUpgradeHelperButton")) presses++;
        return presses > 0;
    }
}
