namespace LadleLane.Game;

/// <summary>The last step before the player may touch anything: every feature of the game wakes up.</summary>
public sealed partial class GameController
{
    private async Task InitOther()
    {
        UserData.RegisterAutoSaveObservable(Alive);
        UserData.Info.RegisterObservable(Alive);
        TableRecipePointCollectTask().Forget();
        ControlAllSceneCanvas(MainCanvasController.eUIFilterType.All);
        EventSystemPersistent.ControlInputModelActive(true);
        // After a start that failed, the ability table of that street lives on, and this one's has given way to it.
        buffController = BuffController.Instance;
        buffController?.Init();
        await Wait.Until(() => BuffController.Initialized || buffController is null, Alive);
        await StartFeatures(StreetStep.Features);
        TimeUtil.OnWakeAction += WakeUp;
        TimeUtil.OnSetAction += UserData.MendTimes;
        await Guarded(OfferOfflineGold, Alive);
        GameEtcController.isStreetOpen = true;
    }

    protected override void OnDestroyed()
    {
        TimeUtil.OnWakeAction -= WakeUp;
        TimeUtil.OnSetAction -= UserData.MendTimes;
        GameEtcController.isStreetOpen = false;
    }

    /// <summary>The computer slept: for the restaurant that is as if the game had been closed.</summary>
    private static void WakeUp(TimeSpan away)
    {
        UserData.MendTimes();
        TimeAway.Remember();
        if (GameEtcController.blockSave_Offline.IsTaken) OfflinePopup.Refresh();
        else OfferOfflineGold().Forget();
    }

    private async Task StartFeatures(StreetStep step)
    {
        var features = Tagged<StartsWithStreetAttribute>.Methods.Where(feature => feature.Tag.Step == step);
        foreach (var (start, tag) in features.OrderBy(feature => feature.Tag.Turn))
        {
            var started = Guarded(() => start() as Task ?? Task.CompletedTask, Alive);
            if (tag.IsAwaited) await started;
        }
    }

    /// <summary>After a film that is running: the gold may be had for another one.</summary>
    private static async Task OfferOfflineGold()
    {
        if (!OfflineUtil.CanCollect)
        {
            TimeAway.Forget();
            return;
        }
        using var offering = GameEtcController.blockSave_Offline.Take();
        try
        {
            await Wait.Until(() => !AdsMediator.Instance.IsPlaying);
            var popup = await OfflinePopup.Show();
            await Wait.Until(() => popup.IsVisible);
            await Wait.Until(() => !popup.IsVisible);
        }
        catch (Exception failed)
        {
            Log.Error("The gold earned while away could not be offered", failed);
        }
    }

    /// <summary>Every table brings its recipe points once a minute.</summary>
    public async Task TableRecipePointCollectTask()
    {
        while (true)
        {
            await Wait.Real(60, Alive);
            foreach (var table in tableGroupArea) Guarded(table.RecipePointCollect, Alive).Forget();
        }
    }
}
