namespace LadleLane.Game;

internal static class RiceBallBench
{
    private const int Balls = 40, Columns = 6, Kinds = 5;

    /// <summary>A box of small balls that tumble and merge, with more of them raining in.</summary>
    [Benched(RiceBallPopup.popupName, "with 40 rice balls in the box")]
    private static async Task Busiest()
    {
        await RiceBallPopup.Show();
        var popup = Popups.Get(RiceBallPopup.popupName)!.Get<RiceBallPopup>()!;
        await Wait.Until(() => popup.IsOnStage);
        popup.SetGame();
        var play = popup.Controller;
        await Wait.Until(() => play.CanDrop);
        Rain(play).Forget();
        await Wait.Seconds(1);
    }

    private static async Task Rain(RiceBallMinigameController play)
    {
        play.endLine.endStack = int.MaxValue;
        for (var i = 0; play.IsPlaying; await Wait.Frames())
            if (play.Balls.Count < Balls) play.CreateOnigiri(i % Kinds, new Vector3(i++ % Columns * 1.2f - 3, 3 + i % 3 * 2, 0));
    }
}
