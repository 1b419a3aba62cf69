namespace LadleLane.Game;

/// <summary>Is there a newer game, and can this one still be played?</summary>
public sealed partial class TitleFlow
{
    private async Task CheckVersion()
    {
        screen.Version = GameInfo.Version;
        if (!PlatformUtil.IsDev && VersionUtil.IsRequireUpdate(CloudServicesController.force_update_version))
            await NetworkManager.ShowErrorMsg(new ServerCommonRsp { code = 9998, exitGame = true });
        CloudServicesController.LogEvent("CheckUpdate");
        if (PlatformUtil.IsDev || !VersionUtil.IsRequireUpdate(CloudServicesController.optional_update_version) || !await WantsUpdate()) return;
        StoreUtil.GotoAppStore();
        await Forever();
    }

    private static async Task<bool> WantsUpdate()
    {
        bool? answer = null;
        YesOrNoPopupAsync.Show("notice", "optional_updates_text", "optional_updates_yes", "optional_updates_no", () => Answer(true), () => Answer(false));
        await Wait.Until(() => answer is not null);
        return answer == true;

        Task Answer(bool yes)
        {
            answer = yes;
            return Task.CompletedTask;
        }
    }
}
