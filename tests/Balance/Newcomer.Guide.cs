namespace LadleLane.Tests;

/// <summary>What the guide asks for is tried once, also where it is not this player's habit.</summary>
internal sealed partial class Newcomer
{
    private static bool GuideWants(MissionType deed) => !GuideMissionUtil.CanReceive()
        && GuideMissionUtil.GetMyGuideMissionData().mission is { } mission && GuideMissionUtil.TypeOf(mission) == deed;

    private void FollowTheGuide()
    {
        Chore(HudPlace.GuideMission, 0, GuideMissionUtil.CanReceive, ClaimTheRowsAfter);
        Wish(MissionType.EquipmentGacha, () => UserData.Info.Gem >= GachaUtil.Gacha1DiaPrice, () => Draw("singleBtn"));
        Wish(MissionType.WatchMovieAds, () => UserData.Inventory.CanAdsSkip().Item1, AskForABlessing);
        Wish(MissionType.Capture, () => true, () => hand.PressInTurn("captureButton"));
        Wish(MissionType.PurchaseCookingSkin, () => true, () => hand.PressInTurn("BuyBtn", "btnBuy"));
        Wish(MissionType.Fountain, () => FountainUtil.HasCoin, TossACoin);
        Wish(MissionType.Fishing, () => TutorialUtil.IsUnlockedContents("Fishing_Open"), () => Repeat(2, Fish) > 0);
    }

    private bool ClaimTheRowsAfter()
    {
        Repeat(10, () => GuideMissionUtil.CanReceive() && hand.Open(HudPlace.GuideMission));
        return true;
    }

    private bool AskForABlessing() => hand.PressWhenThere("actionButton") && hand.SitThroughFilm();

    /// <summary>A tap on the guide leads to the screen where it is done.</summary>
    private void Wish(MissionType wish, Func<bool> isAble, Func<bool> deed) =>
        Chore($"guide's {wish}", 120, () => GuideWants(wish) && isAble(), () => hand.Open(HudPlace.GuideMission) && deed());
}
