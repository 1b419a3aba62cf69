namespace LadleLane.Game;

/// <summary>What a step waits for to open or close: a marked piece of a screen, or else a popup by its name.</summary>
internal sealed class TutorialPopup(SceneObject thing)
{
    public bool IsUp => thing is UIPopup popup ? popup.IsUp : thing.IsActive;

    public bool IsHidden => thing is UIPopup popup ? popup.IsHidden : !thing.IsActive;

    public static async Task<TutorialPopup?> Find(string path)
    {
        if (!TutorialAction.IsSet(path)) return null;
        var marked = Scenes.All<TutorialPopupPath>().FirstOrDefault(marker => marker.path == path)?.Object;
        return (marked ?? await UIPopupLoader.GetAsync(path)) is { } found ? new TutorialPopup(found) : null;
    }

    /// <summary>Only a popup that can set itself up: any other would come up empty.</summary>
    public void Show()
    {
        if (thing is not UIPopup { IsUp: false } popup || popup.Get<IUI_Popup_ShortCut>() is not { } contents) return;
        contents.Init();
        popup.Show();
    }

    public void HideIfMarked()
    {
        if (thing is not UIPopup) thing.SetActive(false);
    }
}
