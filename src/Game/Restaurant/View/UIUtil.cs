namespace LadleLane.Game;

using static MainCanvasController;

public static class UIUtil
{
    private static CancellationTokenSource? pendingSwitch;

    /// <summary>The mini-game that has the screen, if any.</summary>
    public static eUIFilterType GetUIFilterType() => Popups.View;

    /// <summary>Shows what belongs to the view that is there after some frames. A newer call replaces one that still waits.</summary>
    public static async Task CanvasAutoSetting(int delayFrame)
    {
        await Wait.Frames(delayFrame, Newest.Renew(ref pendingSwitch));
        GameController.Instance?.ControlAllSceneCanvas(GetUIFilterType());
    }

    /// <summary>Puts the widget and all below it into the list, the inner ones first.</summary>
    public static void GetIncludeChildRectTransformList(Widget widget, List<Widget> list)
    {
        list.Insert(0, widget);
        foreach (var child in widget.Children.OfType<Widget>()) GetIncludeChildRectTransformList(child, list);
    }

    /// <summary>Opens a popup by its name, if it is one that needs nothing else.</summary>
    public static async Task ShowShortCutPopup(string? popupName)
    {
        if (string.IsNullOrEmpty(popupName)) return;
        var (page, popup) = await UIPopupCommonExtensions.Show(popupName);
        if (page is null || popup is null) return;
        page.Init();
        await popup.ShowAsync();
    }

    [FreshStart]
    public static void Reset() => pendingSwitch = null;
}
