namespace LadleLane.Game;

/// <summary>What the options have to do with the account and the server.</summary>
public sealed partial class OptionPopup
{
    private const string CouponBar = "#4B96E6";

    public void WithDraw() => AccountDeletePopup.Show().Forget();

    public void OnClickRestore()
    {
        StorePurchaser.Restore();
        MessagePopup.Show("options_restore_asked");
    }

    public void OnClickSaveWithCloud() => SaveWithCloud().Forget();

    public void OpenWebCoupon() => RedeemCoupon().Forget();

    public void OnChangeHeartPush() => OnChangePush("Game", !ServerMy.Info.AgreeGameMessagePush).Forget();

    public void OnChangeNightPush() => OnChangePush("Night", !ServerMy.Info.AgreeNightPush).Forget();

    public void OnChangeWeeklyPush() => OnChangePush("Weekly", !ServerMy.Info.AgreeWeeklyPush).Forget();

    /// <summary>The switches show what the account says afterwards, whatever was pressed.</summary>
    public async Task OnChangePush(string type, bool changeOn)
    {
        LoadingIndicator.Show(LoadingIndicatorFlag.Option);
        try
        {
            await ServerMy.Info.ChangePush(type, changeOn);
            if (type != "Game") OkPopup.Tell(Receipt(type, changeOn)).Forget();
        }
        catch (ServerRequestFailedException failed)
        {
            Log.Warn($"The account keeps its setting: {failed.Message}");
            MessagePopup.Show("Failed_Save_Data");
        }
        finally
        {
            LoadingIndicator.Hide(LoadingIndicatorFlag.Option);
            RefreshPushAgreements();
        }
    }

    private static string Receipt(string type, bool isOn) => TextUtil.Format("option_notification_message",
        type == "Night" ? TextUtil.GetLocalizingText("option_notification_night") : "",
        TextUtil.GetLocalizingText(isOn ? "option_notification_agree" : "option_notification_denied"),
        $"{Clocks.UtcNow.ToLocalTime():yyyy-MM-dd}");

    private void RefreshPushAgreements()
    {
        HeartPush.IsOn = ServerMy.Info.AgreeGameMessagePush;
        NightPush.IsOn = ServerMy.Info.AgreeNightPush;
        WeeklyPush.IsOn = ServerMy.Info.AgreeWeeklyPush;
    }

    private async Task SaveWithCloud()
    {
        var isSaved = false;
        goSaveBtn.Enabled = false;
        try
        {
            await UserData.SaveAll();
            isSaved = await ServerSaveLoader.CloudSave();
        }
        catch (Exception failed)
        {
            Log.Warn($"The cloud has not taken the save: {failed.Message}");
        }
        goSaveBtn.Enabled = true;
        MessagePopup.Show(isSaved ? "Succeed_Save_Data" : "Failed_Save_Data");
    }

    /// <summary>What a coupon is good for comes as the operator's commands: the server's post box stays out of the game's.</summary>
    private static async Task RedeemCoupon()
    {
        var address = $"{ServerAPI.URL}/server/redirectCouponUrl?userId={EscapeURL(ServerMy.Info.GamerId)}";
        await PlatformServices.WebView.Show(new WebPage(address, TextUtil.GetLocalizingText("options_coupon"), CouponBar));
        await ServerChat.ReqRecentServerCommand();
        await ServerMail.Get();
    }
}
