using SkiaSharp;

namespace LadleLane.Game;

/// <summary>Takes a picture of the street, or of the small game that is open, without any screen in it. Now and then that pays.</summary>
[Popup(CapturePopup.popupName)]
public sealed partial class CapturePopup : UIPopupCommon, IUI_Popup_ShortCut
{
    public const string popupName = "Capture Popup";

    /// <summary>Objects of this layer stay out of the picture.</summary>
    public const string ExcludedLayer = "ExcludeCapture";

    private SKImage? renderedTexture;

    /// <summary>The screens of a small game, while they are out of the viewfinder.</summary>
    private UIPopup[] stepsAside = [];

    public static bool CanReceiveShareReward => UserData.Info.CanReceiveCaptureReward();

    public static double ShareRewardGold => CanReceiveShareReward
        ? FoodUtil.GetAllFoodPriceWithUserData_ApplyBuff() * DefaultUtil.GetDefaultFloatValue("capture_earning_rate")
        : 0;

    [Shown(popupName)]
    public static async Task Show()
    {
        var (capture, popup) = await UIPopupCommonExtensions.Show<CapturePopup>(popupName);
        capture.Init();
        popup.Show();
    }

    public static Task Hide() => Popups.Hide(popupName);

    public void Init()
    {
        Refresh();
        if (Popup.IsUp) ClearView();
    }

    public void Refresh()
    {
        ShowResult(false);
        goldObject.SetActive(CanReceiveShareReward);
        if (CanReceiveShareReward) goldText.SetCatText(TextSpriteUtil.ToSpriteText(TextSpriteId.icon_gold, ShareRewardGold, true, true));
    }

    public void OnCapture()
    {
        var taken = TakePicture(OrthoCamera.Main ?? MainCameraController.Instance!.camera!);
        Image.Image = taken;
        renderedTexture?.Dispose();
        renderedTexture = taken;
        Deeds.Report(MissionType.Capture);
        ShowResult(true);
        BringScreensBack();
        UIUtil.CanvasAutoSetting(0).Forget();
        SoundController.PlaySfx(eSFX.SFX_Capture, true);
        if (CanReceiveShareReward) Pay(ShareRewardGold);
    }

    public void OnShare() => PictureShare.Share(renderedTexture!, "CAT").Forget();

    public void OnClickClose() => Hide().Forget();

    protected override void OnShow()
    {
        base.OnShow();
        ClearView();
    }

    protected override void OnHide()
    {
        base.OnHide();
        BringScreensBack();
        GameEtcController.blockCanvasControlByClick = false;
        UIUtil.CanvasAutoSetting(0).Forget();
        G.Msg.Publish(new OnPauseFollowCamera(false));
    }

    /// <summary>The player may drag the street into place, and no touch brings the screens back meanwhile.</summary>
    private void ClearView()
    {
        GameController.Instance?.ControlAllSceneCanvas(MainCanvasController.eUIFilterType.None);
        GameEtcController.blockCanvasControlByClick = true;
        BringScreensBack();
        stepsAside = [.. Popups.Up.Where(other => other != Popup && other.Rank == PopupLayer.Screen)];
        foreach (var other in stepsAside) other.Alpha = 0;
        WaitPopup.BlocksPresses = stepsAside.Length > 0;
    }

    private void BringScreensBack()
    {
        foreach (var other in stepsAside) other.Alpha = 1;
        stepsAside = [];
    }

    private static SKImage TakePicture(OrthoCamera camera)
    {
        camera.HiddenLayers.Add(ExcludedLayer);
        try
        {
            return PictureBooth.Of(camera, (int)DesignCanvas.Window.X, (int)DesignCanvas.Window.Y);
        }
        finally
        {
            camera.HiddenLayers.Remove(ExcludedLayer);
        }
    }

    private void Pay(double gold)
    {
        var logData = new LogData(LogData.Category.CAPTURE, LogData.SubCategory.CAPTURE);
        RewardTransactor.Transact(new RewardData(LogData.ItemId.gold, gold, 0), logData);
        var minutes = DefaultUtil.GetDefaultIntValue("capture_cool_time");
        UserData.Info.NextResetShareScreenShotTimestamp = TimeUtil.NowUnixSeconds + minutes * 60L;
        EffectController.ShowEffect(EffectItemType.GOLD, gold, shareButton, EffectCameraType.OVERLAY_TO_CANVAS).Forget();
        SoundController.PlaySfx(eSFX.SFX_RewardFX_Gold, true);
    }
}
