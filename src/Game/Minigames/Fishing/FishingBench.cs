namespace LadleLane.Game;

internal static class FishingBench
{
    /// <summary>The hook is kept from catching, so that the rise goes on.</summary>
    [Benched(FishingInfoPopup.popupName, "in the rise through 120 fish")]
    private static async Task Rise()
    {
        await FishingInfoPopup.Show();
        var popup = Popups.Get(FishingInfoPopup.popupName)!.Get<FishingInfoPopup>()!;
        await Wait.Until(() => popup.IsOnStage);
        UserData.Info.AddFishingBait(1, ignoreMaximum: true, restartClock: false);
        popup.FishingStart().Forget();
        var play = popup.fishingController;
        await Wait.Until(() => play.endPoint.canHook);
        play.endPoint.SetHook(false);
        await Wait.Seconds(2);
    }
}
