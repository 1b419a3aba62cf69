namespace LadleLane.Game;

internal static class RiceBallBench
{
    private const int Balls = 40, Columns = 6, Kinds = 5;

    /// <summary>Three times as often as the quickest player drops one.</summary>
    private const float Pace = 0.25f;

    /// <summary>A box of small balls that tumble and merge, with more of them raining in.</summary>
    [Benched(RiceBallPopup.popupName, "in a full box of merging rice balls")]
    private static async Task Busiest()
    {
        await RiceBallPopup.Show();
        var popup = Popups.Get(RiceBallPopup.popupName)!.Get<RiceBallPopup>()!;
        await Wait.Until(() => popup.IsOnStage);
        popup.SetGame();
        var play = popup.Controller;
        play.endLine.endStack = int.MaxValue;
        await Wait.Until(() => play.CanDrop);
        for (var i = 0; i < Balls; i++) Drop(play, i, height: i / Columns * 1.6f - 5);
        Rain(play).Forget();
        await Wait.Seconds(1);
    }

    private static async Task Rain(RiceBallMinigameController play)
    {
        for (var i = 0; play.IsPlaying; await Wait.Seconds(Pace)) Drop(play, i++, height: 5);
    }

    private static void Drop(RiceBallMinigameController play, int index, float height) =>
        play.CreateOnigiri(index * 2 % Kinds, new Vector3(index % Columns * 1.2f - 3, height, 0));
}
