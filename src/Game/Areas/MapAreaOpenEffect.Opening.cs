namespace LadleLane.Game;

public sealed partial class MapAreaOpenEffect
{
    /// <summary>Opens the next part of the street. It goes on after its own marker has gone.</summary>
    public async Task Open()
    {
        GameEtcController.isOpeningArea = true;
        try
        {
            using (ClearView()) await OpenInView();
        }
        finally
        {
            GameEtcController.isOpeningArea = false;
            MapAreaController.Instance?.Init();
        }
    }

    private async Task OpenInView()
    {
        foreach (var shine in fxShineObject) shine.SetActive(true);
        SoundController.PlaySfx(eSFX.SFX_StageChange, true);
        var light = Popups.Get("ShinePopup")!;
        light.Show();
        var reveal = new AreaReveal(Object.GetAbove<LevelArea>()!);
        reveal.Clear().Forget();
        await Wait.Until(() => !light.IsUp);
        UserData.Info.AreaLevel++;
        var growing = reveal.Grow();
        Report(UserData.Info.AreaLevel);
        await Wait.Until(() => light.IsHidden);
        await growing;
        var news = await NewAreaPopup.Show();
        await Wait.Until(() => news.Popup.IsHidden);
    }

    /// <summary>No button lies over the street, and no finger moves the camera away.</summary>
    private static Taken ClearView()
    {
        GameEtcController.blockCanvasControlByClick = true;
        GameController.Instance?.ControlAllSceneCanvas(MainCanvasController.eUIFilterType.None);
        G.Msg.Publish(new OnDragControl(false));
        var taken = new Taken();
        taken.GiveBack(() => G.Msg.Publish(new OnDragControl(true)));
        taken.GiveBack(() => GameController.Instance?.ControlAllSceneCanvas(UIUtil.GetUIFilterType()));
        taken.GiveBack(() => GameEtcController.blockCanvasControlByClick = false);
        taken.GiveBack(() => G.Msg.Publish(new OnPauseFollowCamera(false)));
        return taken;
    }

    private static void Report(int area)
    {
        Deeds.Report(MissionType.AreaLevel, area);
        CloudServicesController.LogEvent("UNLOCKED_AREA", "area_id", area);
        CloudServicesController.LogEvent("level_up", "level", area);
        ReviewController.AskAfterOpening(area);
    }
}
