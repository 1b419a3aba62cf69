namespace LadleLane.Tests;

internal sealed partial class Newcomer
{
    private static Festival? OpenFestival => Festival.All.FirstOrDefault(festival => festival.IsOpen);

    /// <summary>Candy goes into the festival's level, and at the stall into whatever that leaves over.</summary>
    private bool Celebrate(Festival festival)
    {
        var home = Popups.Up.LastOrDefault()?.Name ?? "";
        TakeTheDaysPresent(festival);
        hand.BackTo(home);
        if (IsKeen && festival.FilmsLeft > 0 && hand.PressInTurn("shopBtn"))
            Repeat(festival.FilmsLeft, () => hand.PressInTurn("goAdsCell/buyBtn") && hand.SitThroughFilm());
        hand.BackTo(home);
        Repeat(PressesAtOnce, () => SpendsCandy(() => hand.PressInTurn("btnLevelUp") && hand.BackTo(home)));
        foreach (var step in festival.PassSteps.Where(step => !Festival.IsPaid(step) && step.Rewardable).ToList())
            if (hand.Press(Hand.Row($"step {step.Info!.PassIndex}/rewardBtn", 0))) hand.BackTo(home);
        Exchange(festival);
        return true;
    }

    private void TakeTheDaysPresent(Festival festival)
    {
        var today = festival.Days.ToList().FindIndex(festival.Attendance.CanReward) + 1;
        if (today > 0) hand.PressInTurn("attendanceBtn", $"day {today}");
    }

    private void Exchange(Festival festival)
    {
        var best = festival.Goods.LastOrDefault(good =>
            good.CostItemId == Festival.Candy && festival.CheckExchange(good) == ExchangeRefusal.None);
        if (best is not null && hand.PressInTurn("shopBtn", $"good {best.Id}/buyBtn")) hand.Agree();
    }

    private static bool SpendsCandy(Func<bool> deed)
    {
        var before = Festival.CandyOwned;
        return deed() && Festival.CandyOwned < before;
    }
}
