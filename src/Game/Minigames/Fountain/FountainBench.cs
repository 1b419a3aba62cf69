namespace LadleLane.Game;

internal static class FountainBench
{
    /// <summary>The sliders swing for a moment, and then the coin flies.</summary>
    [Benched(FountainInfoPopup.popupName, "in a throw into the fountain")]
    private static async Task Throw()
    {
        await FountainInfoPopup.Show();
        var popup = Popups.Get(FountainInfoPopup.popupName)!.Get<FountainInfoPopup>()!;
        await Wait.Until(() => popup.IsOnStage);
        UserData.Info.AddFountainCoin(1, ignoreMaximum: true, restartClock: false);
        popup.SetReady(true);
        await Wait.Seconds(1);
        popup.GoldRoll().Forget();
    }
}
