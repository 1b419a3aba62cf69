namespace LadleLane.Tests;

internal sealed partial class Newcomer
{
    private static Festival? Festival => Festival.All.FirstOrDefault(festival => festival.IsOpen);

    private static IEnumerable<string> Tickets => ShopTicketCell.ItemIds.Where(id => UserData.Inventory.GetItemCount(id) > 0);

    private void TakePresents()
    {
        Chore(HudPlace.GuideMission, 0, GuideMissionUtil.CanReceive, () => true);
        Chore("guide's wish", 180, () => GuideWants(MissionType.EquipmentGacha) && UserData.Info.Gem >= GachaUtil.Gacha1DiaPrice, () =>
            hand.Open(HudPlace.Gacha) && Draw("singleBtn"));
        Chore(HudPlace.Mail, 300, () => UserData.Mail.GetMailList().Count > 0 && Hand.ShowsDot(HudPlace.Mail), () => hand.PressEach("btn"));
        ChoreAtDot(HudPlace.Attendance, OnceASitting, () => hand.PressInTurn("free/freeBtn"));
        Chore(HudPlace.Missions, 420, () => true, TakeMissions);
        Chore(HudPlace.SeasonEvent, 1200, () => Festival is not null, Celebrate);
        Chore(HudPlace.Capture, 60, () => CapturePopup.CanReceiveShareReward, () => hand.PressInTurn("captureButton"));
        Chore("tickets", 120, () => Tickets.Any() && Hand.Offers(HudPlace.Shop), UseTickets);
    }

    private static bool GuideWants(MissionType deed) => !GuideMissionUtil.CanReceive()
        && GuideMissionUtil.GetMyGuideMissionData().mission is { } mission && GuideMissionUtil.TypeOf(mission) == deed;

    private void WatchFilms()
    {
        Chore(HudPlace.GoldBooster, 30, () => AdsGoldBuff.GetRemainBuffTime() <= TimeSpan.Zero, hand.SitThroughFilm);
        Chore(HudPlace.GoldOffer, 30, () => AdsImmediate_Anim.IsShowing, hand.SitThroughFilm);
        Chore(HudPlace.Blessings, 60, () => !BlessUtil.GetAbilityIds().All(BlessUtil.IsRunning), () =>
            Repeat(3, () => hand.PressWhenThere("actionButton", 0.5) && hand.SitThroughFilm()) > 0);
        Chore(HudPlace.Shop, OnceASitting, () => true, () => hand.PressInTurn("tabs/GEM", "gem_ads/pruchaseBtn") && hand.SitThroughFilm());
    }

    private bool TakeMissions() =>
        (hand.PressInTurn("dailyMissionTab") && hand.PressEach("receiveBtn")) | (hand.PressInTurn("achieveTab") && hand.PressEach("receiveBtn"));

    private bool UseTickets() => hand.Open(HudPlace.Shop) && hand.PressInTurn("tabs/ITEM")
        && Tickets.ToList().Count(ticket => hand.PressInTurn($"{ticket}/goTicketBtn") && hand.Agree()) > 0;

    /// <summary>Candy goes into the festival's level, and at the stall into whatever that leaves over.</summary>
    private bool Celebrate()
    {
        var festival = Festival!;
        var home = Popups.Up.LastOrDefault()?.Name ?? "";
        if (festival.Days.Index().Where(day => festival.Attendance.CanReward(day.Item)).Select(day => day.Index + 1).ToList() is [var today, ..])
            hand.PressInTurn("attendanceBtn", $"day {today}");
        hand.BackTo(home);
        if (IsKeen && festival.FilmsLeft > 0 && hand.PressInTurn("shopBtn"))
            Repeat(festival.FilmsLeft, () => hand.PressInTurn("goAdsCell/buyBtn") && hand.SitThroughFilm());
        hand.BackTo(home);
        Repeat(PressesAtOnce, () => Spends(() => hand.PressInTurn("btnLevelUp") && hand.BackTo(home)));
        foreach (var step in festival.PassSteps.Where(step => !Festival.IsPaid(step) && step.Rewardable).ToList())
            _ = hand.Press(Hand.Row($"step {step.Info!.PassIndex}/rewardBtn", 0)) && hand.BackTo(home);
        if (festival.Goods.LastOrDefault(good => good.CostItemId == Festival.Candy && festival.CheckExchange(good) == ExchangeRefusal.None) is { } best)
            _ = hand.PressInTurn("shopBtn", $"good {best.Id}/buyBtn") && hand.Agree();
        return true;

        static bool Spends(Func<bool> deed) => Festival.CandyOwned is var before && deed() && Festival.CandyOwned < before;
    }
}
