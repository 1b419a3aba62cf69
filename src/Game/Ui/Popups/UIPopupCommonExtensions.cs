namespace LadleLane.Game;

/// <summary>How popups open: they are made ready here, filled by their class and then shown.</summary>
public static class UIPopupCommonExtensions
{
    public static async Task<(T, UIPopup)> Show<T>(string popupName) where T : UIPopupCommon
    {
        var popup = await Fetch(popupName);
        return (popup.Get<T>() ?? throw new InvalidOperationException($"The popup '{popupName}' is no {typeof(T).Name}"), popup);
    }

    /// <summary>None for both when it can't be opened by its name alone.</summary>
    public static async Task<(IUI_Popup_ShortCut?, UIPopup?)> Show(string popupName)
    {
        var (page, popup) = await Show<UIPopupCommon>(popupName);
        return page is IUI_Popup_ShortCut shortCut ? (shortCut, popup) : (null, null);
    }

    /// <summary>None when the popup is of another class.</summary>
    public static async Task<T?> Get<T>(string popupName) where T : UIPopupCommon => (await Fetch(popupName)).Get<T>();

    private static async Task<UIPopup> Fetch(string popupName) =>
        await UIPopupLoader.GetAsync(popupName) ?? throw new InvalidOperationException($"There is no popup '{popupName}'");
}
