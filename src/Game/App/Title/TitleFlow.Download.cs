namespace LadleLane.Game;

/// <summary>Fetches the groups of assets that the server names, where they didn't come with the game.</summary>
public sealed partial class TitleFlow
{
    private const long BytesInMegabyte = 1_000_000, MegabytesWorthAsking = 5;
    private const double StorageMargin = 1.1, PauseAfterFailure = 3;

    /// <summary>Done when nothing is missing. After a break it measures anew, and asks again if much is left.</summary>
    public async Task ShowDownLoadUI(IReadOnlyCollection<string> downloadLabels)
    {
        while (downloadLabels.Count > 0)
        {
            await NetworkManager.CheckNetwork();
            try
            {
                var (needDownload, totalSize, _) = await DownloadCheck(downloadLabels);
                if (!needDownload) return;
                await AskForRoomAndLeave(totalSize / BytesInMegabyte);
                if (await Download(totalSize, downloadLabels)) continue;
            }
            catch (Exception failed) when (failed is not OperationCanceledException)
            {
                Log.Warn($"The download is tried again: {failed.Message}");
            }
            await Wait.Real(PauseAfterFailure, Alive);
        }
    }

    private static Task<(bool needDownload, long totalSize, List<DetailDownloadableInfo> details)> DownloadCheck(
        IReadOnlyCollection<string> downloadTargetLabels) => AssetAddressUtil.GetDownloadInfo(downloadTargetLabels);

    private static async Task AskForRoomAndLeave(long megabytes)
    {
        var free = PlatformServices.FreeMegabytes();
        if (megabytes * StorageMargin >= free)
        {
            OkPopup.ShowWithString(TextUtil.Format("storage_lack", free), TextUtil.GetLocalizingText("yes"), Trouble.Leave);
            await Forever();
        }
        if (megabytes < MegabytesWorthAsking) return;
        await OkPopup.Tell($"{TextUtil.GetLocalizingText("download")}\n{TextUtil.GetLocalizingText("download_desc")} : {megabytes} MB");
    }

    /// <summary>False when it broke off, as it does when the connection goes.</summary>
    private async Task<bool> Download(long totalSize, IReadOnlyCollection<string> labels)
    {
        using var downloadingcts = CancellationTokenSource.CreateLinkedTokenSource(Alive);
        screen.ShowDownload(0);
        try
        {
            return await AssetAddressUtil.Download(totalSize, labels, downloadingcts, share =>
            {
                screen.ShowDownload(share);
                if (!NetworkManager.IsReachable()) downloadingcts.Cancel();
            });
        }
        finally
        {
            screen.HideDownload();
        }
    }
}
