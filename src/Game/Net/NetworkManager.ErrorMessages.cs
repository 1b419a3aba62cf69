namespace LadleLane.Game;

public static partial class NetworkManager
{
    /// <summary>
    /// Tells the player what an answer of the game server means, if its code means something to players.
    /// When the game can't go on after it, this never returns.
    /// </summary>
    public static async Task ShowErrorMsg(ServerCommonRsp? error)
    {
        if (error is null) return;
        if (MessageOf(error) is var (text, action)) OkPopup.ShowWithString(text, TextUtil.GetLocalizingText("OK"), action);
        if (error.exitGame) await Wait.Until(() => false);
    }

    private static (string Text, Func<Task>? Action)? MessageOf(ServerCommonRsp error) => error.code switch
    {
        407 or 603 or 604 or 700 => (TextUtil.GetLocalizingText($"error_{error.code}"), null),
        600 or 9997 => (TextUtil.GetLocalizingText("error_600_9997"), Leave(Device.Quit)),
        601 => (string.Format(TextUtil.GetLocalizingText("error_8001"), PlayerOf(error)), Leave(Device.Quit)),
        602 or 999 or 9999 => (TextUtil.GetLocalizingText($"error_{error.code}"), Leave(Device.Quit)),
        8000 => (TextUtil.GetLocalizingText(error.message), Leave(Device.Quit)),
        9998 => (TextUtil.GetLocalizingText("error_9998"), Leave(StoreUtil.GotoAppStore)),
        _ => null,
    };

    private static string PlayerOf(ServerCommonRsp error) =>
        ServerUtil.GetString(error, "gamerId") is { Length: > 0 } id ? id : "USER";

    private static Func<Task> Leave(Action how) => () =>
    {
        how();
        return Task.CompletedTask;
    };
}
