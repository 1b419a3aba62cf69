namespace LadleLane.Tests;

internal sealed partial class Newcomer
{
    private static IEnumerable<string> Tickets => ShopTicketCell.ItemIds.Where(id => UserData.Inventory.GetItemCount(id) > 0);

    private void TakePresents()
    {
        Chore(HudPlace.Mail, 300, () => UserData.Mail.GetMailList().Count > 0 && Hand.ShowsDot(HudPlace.Mail), () => hand.PressEach("btn"));
        ChoreAtDot(HudPlace.Attendance, OnceASitting, () => hand.PressInTurn("free/freeBtn"));
        Chore(HudPlace.Missions, 420, () => true, TakeMissions);
        Chore(HudPlace.SeasonEvent, 1200, () => OpenFestival is not null, () => Celebrate(OpenFestival!));
        Chore(HudPlace.Capture, 60, () => CapturePopup.CanReceiveShareReward, () => hand.PressInTurn("captureButton"));
        Chore("tickets", 120, () => Tickets.Any() && Hand.Offers(HudPlace.Shop), UseTickets);
    }

    private void WatchFilms()
    {
        Chore(HudPlace.GoldBooster, 30, () => AdsGoldBuff.GetRemainBuffTime() <= TimeSpan.Zero, hand.SitThroughFilm);
        Chore(HudPlace.GoldOffer, 30, () => AdsImmediate_Anim.IsShowing, hand.SitThroughFilm);
        Chore(HudPlace.Blessings, 60, () => !BlessUtil.GetAbilityIds().All(BlessUtil.IsRunning), () =>
            Repeat(3, () => hand.PressWhenThere("actionButton", 0.5) && hand.SitThroughFilm()) > 0);
        Chore(HudPlace.Shop, OnceASitting, () => true, TakeTheShopsGems);
    }

    private bool TakeTheShopsGems() => hand.PressInTurn("tabs/GEM", "gem_ads/pruchaseBtn") && hand.SitThroughFilm();

    private bool TakeMissions() =>
        ((string[])["dailyMissionTab", "achieveTab"]).Count(tab => hand.PressInTurn(tab) && hand.PressEach("receiveBtn")) > 0;

    private bool UseTickets() => hand.Open(HudPlace.Shop) && hand.PressInTurn("tabs/ITEM")
        && Tickets.ToList().Count(ticket => hand.PressInTurn($"{ticket}/goTicketBtn") && hand.Agree()) > 0;
}
