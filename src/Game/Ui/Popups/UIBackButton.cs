namespace LadleLane.Game;

/// <summary>The back key closes the topmost popup or what is open on the main screen, or asks whether to leave the game.</summary>
public sealed class UIBackButton : SceneSingletonPersistent<UIBackButton>
{
    protected override void OnEnabled() => Input.KeyPressed += OnKey;

    protected override void OnDisabled() => Input.KeyPressed -= OnKey;

    private static void OnKey(string key)
    {
        if (key == "escape" && !GameEtcController.blockBackKey) GoBack();
    }

    private static void GoBack()
    {
        var top = Screens.Canvases.OfType<UIPopup>().LastOrDefault(popup => popup.IsUp && popup.BlocksBackButton);
        if (top is null && MainCanvasController.Instance?.Unfolded is { } unfolded) unfolded.Close();
        else if (top is not { HidesOnBackButton: true }) GameExitPopup.Show().Forget();
        else Close(top);
    }

    /// <summary>It is heard to go, as at its own button.</summary>
    private static void Close(UIPopup top)
    {
        if (top.Get<IOnClickBack>() is { } own) own.OnClickBack();
        else top.Hide();
        if (!top.IsUp) ScreenSound.Close();
    }
}
