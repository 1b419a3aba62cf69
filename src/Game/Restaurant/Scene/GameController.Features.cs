namespace LadleLane.Game;

/// <summary>The last step before the player may touch anything: every feature of the game wakes up.</summary>
public sealed partial class GameController
{
    private async Task InitOther()
    {
        UserData.RegisterAutoSaveObservable(Alive);
        TableRecipePointCollectTask().Forget();
        ControlAllSceneCanvas(MainCanvasController.eUIFilterType.All);
        EventSystemPersistent.ControlInputModelActive(true);
        BuffController.Instance?.Init();
        await Wait.Until(() => BuffController.Initialized, Alive);
        InitFeatures();
        await Try(() => PassUtil.Initialize(Alive));
        await Try(() => SeasonEventUtil.Initialize(Alive));
        await OfferOfflineGold();
        TimeUtil.OnWakeAction += WakeUp;
        initialize = true;
    }

    protected override void OnDestroyed() => TimeUtil.OnWakeAction -= WakeUp;

    /// <summary>The computer slept: for the restaurant that is as if the game had been closed.</summary>
    private static void WakeUp(TimeSpan away)
    {
        OfflineUtil.RememberTimeAway();
        if (!GameEtcController.blockSave_Offline) OfferOfflineGold().Forget();
    }

    private void InitFeatures()
    {
        Try(BlessUtil.Initialize);
        Try(FountainUtil.Initialize);
        AnimalFriendUtil.Initialize(Alive).Forget();
        Try(DialogUtil.Initialize);
        Try(MissionUtil.Initialize);
        Try(RiceBallMinigameUtil.Initialize);
        Try(RamemMiniGameUtil.Initialize);
        Try(DailyResetContentUtil.Initialize);
        Try(DecoUtil.Initialize);
        MailUtil.Initialize().Forget();
        Try(NotificationUtil.Initialize);
    }

    /// <summary>Nothing is saved while the offer stands: a save would say that the player has been here all along.</summary>
    private static async Task OfferOfflineGold()
    {
        if (!OfflineUtil.CanCollect) return;
        GameEtcController.blockSave_Offline = true;
        try
        {
            var popup = await OfflinePopup.Show();
            await Wait.Until(() => popup.IsVisible);
            await Wait.Until(() => !popup.IsVisible);
        }
        catch (Exception failed)
        {
            Log.Error("The gold earned while away could not be offered", failed);
        }
        finally
        {
            GameEtcController.blockSave_Offline = false;
        }
    }

    /// <summary>Every table brings its recipe points once a minute.</summary>
    private async Task TableRecipePointCollectTask()
    {
        while (true)
        {
            await Wait.Real(60, Alive);
            foreach (var table in tableGroupArea) table.RecipePointCollect().Forget();
        }
    }

    /// <summary>A feature that can't start is missing; it must not keep the player out of the game.</summary>
    private static async Task Try(Func<Task> start)
    {
        try
        {
            await start();
        }
        catch (Exception failed) when (failed is not OperationCanceledException)
        {
            Log.Error("A feature could not start", failed);
        }
    }

    private static void Try(Action start) => Try(() =>
    {
        start();
        return Task.CompletedTask;
    }).Forget();
}
