namespace LadleLane.Game;

/// <summary>Is there a newer game, and can this one still be played?</summary>
public sealed partial class TitleFlow
{
    private async Task CheckVersion()
    {
        screen.Version = GameInfo.Version;
        if (VersionUtil.IsRequireUpdate(CloudServicesController.force_update_version)) await DemandUpdate();
        CloudServicesController.LogEvent("CheckUpdate");
        if (VersionUtil.IsRequireUpdate(CloudServicesController.optional_update_version)) await OfferUpdate();
    }

    /// <summary>Only a developer gets past it.</summary>
    private static Task DemandUpdate() =>
        PlatformUtil.IsDev ? Task.CompletedTask : NetworkManager.ShowErrorMsg(new ServerCommonRsp { code = 9998, exitGame = true });

    private static async Task OfferUpdate()
    {
        if (PlatformUtil.IsDev) return;
        if (!await YesOrNoPopupAsync.Ask("notice", "optional_updates_text", "optional_updates_yes", "optional_updates_no")) return;
        StoreUtil.GotoAppStore();
        await Forever();
    }
}
