namespace LadleLane.Game;

/// <summary>Until there are popups, the log is told; the common one-button popup replaces it.</summary>
public static class OkPopup
{
    public static void Show(string descKey, string okKey, Func<Task>? okCallback = null) =>
        Log.Warn(TextUtil.GetLocalizingText(descKey));
}
