namespace LadleLane.Tests;

internal sealed partial class Newcomer
{
    private static AF_ChickEgg? Egg => Scenes.All<AF_ChickEgg>().FirstOrDefault(egg => egg.IsRunning);

    private static bool IsSellerWaiting => AF_CottonCandy.IsActive && AnimalFriendUtil.RewardableCottonCandyReward();

    private void MeetVisitors()
    {
        Chore("lucky cat", 20, () => LuckyCat.Instance?.IsFull == true && TutorialUtil.HasClearedTutorial(LuckyCat.CollectTutorial), () =>
            hand.TapOnStreet(LuckyCat.Instance!.Object) && Claim("adClaim", "buttons/claim"));
        Chore("seller", 60, () => IsSellerWaiting, () =>
            hand.TapOnStreet(CottonCandySpeechBubble.Instance!.Object) && Claim("adClaimBtn", "claimBtn"));
        Chore("egg", 30, () => Egg is not null, () => hand.TapOnStreet(Egg!.Object));
        Chore("mole", 60, () => AF_ThiefMole.IsActive, CatchTheMole);
        Chore(HudPlace.FatCatReward, 60, FatCatUtil.CanRewardClaim, () => hand.PressInTurn("buttons/claim"));
        Chore(HudPlace.FatCatOrder, 60, () => !FatCatUtil.IsAlreadyWait(), () => hand.PressEach("orderBtn", 2));
        Chore(HudPlace.Dealer, OnceASitting, () => IsKeen, Deal);
    }

    private bool CatchTheMole()
    {
        var mole = AF_ThiefMole.Instance!;
        Repeat(30, () => !mole.IsDeath && hand.TapOnStreet(mole.Object));
        return mole.IsDeath && game.RunUntil(() => Popups.IsUp(ThiefMoleRewardPopup.popupName), 8) && Claim("goRewardBtn", "goCancelBtn");
    }

    /// <summary>Only what a film pays for: gems are saved for things that last.</summary>
    private bool Deal() => UserData.Dealer.GetAllDealerItem().Index().ToList().Count(slot =>
        !slot.Item.purchased && DealerUtil.GetDealerInfo(slot.Item.id)!.BuyType == (int)DealerBuyType.ADS
        && hand.PressInTurn($"slot{slot.Index + 1}/purchaseButton") && hand.SitThroughFilm()) > 0;
}
