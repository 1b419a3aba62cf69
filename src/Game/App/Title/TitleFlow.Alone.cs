namespace LadleLane.Game;

/// <summary>A restaurant that is on this computer opens without its server too. The next start looks for the server again.</summary>
public sealed partial class TitleFlow
{
    private bool playsAlone;

    private static bool CanPlayAlone => ServerAPI.IsSet && AccountUtil.HasRestaurant;

    private async Task FindServer()
    {
        try
        {
            await AskHowToStart();
        }
        catch (Exception failed) when (CanPlayAlone)
        {
            Log.Warn($"The server is not there: {failed.Message}");
            await PlayAlone();
        }
    }

    /// <summary>From here on nobody waits for a connection either.</summary>
    private async Task PlayAlone()
    {
        playsAlone = true;
        NetworkManager.IsReachable = static () => true;
        await OkPopup.Tell(TextUtil.GetLocalizingText("server_away"));
    }
}
