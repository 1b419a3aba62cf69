namespace LadleLane.Game;

internal static class RamenBench
{
    private const int EverythingOpen = 41;
    private const double UntilTheRush = 16;

    [Benched(RamenMiniGamePopup.popupName, "in the ramen shop's rush")]
    private static async Task Rush()
    {
        await RamenMiniGamePopup.Show();
        var popup = Popups.Get(RamenMiniGamePopup.popupName)!.Get<RamenMiniGamePopup>()!;
        await Wait.Until(() => popup.IsOnStage);
        UserData.Info.ramenMiniGamePlayCount = EverythingOpen;
        UserData.Info.remenMiniGameFirstBurnt = true;
        popup.SetGame();
        RamenCook.Work(popup.Controller).Forget();
        await Wait.Unscaled(UntilTheRush);
    }
}
