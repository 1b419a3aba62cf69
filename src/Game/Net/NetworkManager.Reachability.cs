using System.Net.NetworkInformation;

namespace LadleLane.Game;

/// <summary>Keeps those waiting who need the network while there is none.</summary>
public static partial class NetworkManager
{
    private static bool isWatching, devCheck;

    /// <summary>
    /// Whether the internet can be reached, as far as the device knows. While the game has nobody to talk to there is
    /// nothing to miss, so the answer is yes.
    /// </summary>
    public static Func<bool> IsReachable { get; set; } = AskDevice;

    /// <summary>Done as soon as the internet can be reached; at once when it can.</summary>
    public static async Task CheckNetwork()
    {
        if (IsReachable()) return;
        LoadingIndicator.Show(LoadingIndicatorFlag.NetworkConnection_API);
        using var unsaved = GameEtcController.blockSave_Network.Take();
        try
        {
            do await Wait.Real(1); while (!IsReachable());
        }
        finally
        {
            LoadingIndicator.Hide(LoadingIndicatorFlag.NetworkConnection_API);
        }
    }

    /// <summary>From here on the connection is watched as long as the game runs. Asking again starts no second watch.</summary>
    public static async Task PeriodCheckStart()
    {
        await CheckNetwork();
        if (isWatching) return;
        isWatching = true;
        PeriodicNetworkCheck().Forget();
    }

    [FreshStart]
    public static void Reset()
    {
        isWatching = devCheck = false;
        raisedMessages = 0;
        IsReachable = AskDevice;
    }

    private static bool AskDevice() => !IsFarAway(ProjectConfig.TimeSource) && !IsFarAway(ServerAPI.URL) || HasNetwork();

    private static bool IsFarAway(string address) =>
        address != "" && !(Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.IsLoopback);

    private static bool HasNetwork() => NetworkInterface.GetIsNetworkAvailable();
}
