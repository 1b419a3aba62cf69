namespace LadleLane.Game;

/// <summary>Closes the restaurant for good. This computer forgets it whatever the server says.</summary>
public static class AccountDeletion
{
    public static async Task Run()
    {
        var copyRemains = ServerAPI.IsSet && !await Withdraw();
        if (ServerAPI.IsSet && !copyRemains) DeviceId.Forget();
        ServerChat.Disconnect();
        Popups.HideAll();
        PlatformServices.UserAnalytics.Flush();
        PlatformServices.UserAnalytics.Logout();
        if (!await DeleteSaves()) return;
        var farewell = TextUtil.GetLocalizingText("noty_shut_down_administrator");
        if (copyRemains) farewell += "\n" + TextUtil.GetLocalizingText("account_copy_remains");
        OkPopup.ShowWithString(farewell, TextUtil.GetLocalizingText("OK"), Trouble.Leave);
        ServerMy.Init();
        Crypto.DeleteAll();
        Preferences.File.SaveForTheLastTime();
    }

    private static async Task<bool> Withdraw()
    {
        LoadingIndicator.Show(LoadingIndicatorFlag.AccountDelete);
        try
        {
            return ServerUtil.isRspOK(await ServerMy.Info.WithDraw());
        }
        catch (Exception failed)
        {
            Log.Warn($"The server has not withdrawn the account: {failed.Message}");
            return false;
        }
        finally
        {
            LoadingIndicator.Hide(LoadingIndicatorFlag.AccountDelete);
        }
    }

    /// <summary>Nothing is saved after it either way, so the game has to end.</summary>
    private static async Task<bool> DeleteSaves()
    {
        try
        {
            await UserData.DeleteSaves();
            AccountUtil.DisownOtherSaves();
            return true;
        }
        catch (Exception failed) when (SafeFile.IsRefusal(failed))
        {
            Log.Error("The saves can't be deleted", failed);
            OkPopup.Show("account_delete_failed", "OK", Trouble.Leave);
            return false;
        }
    }
}
