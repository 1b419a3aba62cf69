namespace LadleLane.Game;

/// <summary>Fetches popups by name and loads them when they are wanted for the first time.</summary>
public static class UIPopupLoader
{
    /// <summary>None when there is no such popup.</summary>
    public static async Task<UIPopup?> GetAsync(string popupName)
    {
        if (Popups.Has(popupName)) return Get(popupName);
        LoadingIndicator.Show(LoadingIndicatorFlag.PopupLoader);
        try
        {
            if (await AssetAddressUtil.LoadAsset<ObjectTemplate>(popupName) is { } template) Popups.Register(popupName, template);
            return Get(popupName);
        }
        finally
        {
            LoadingIndicator.Hide(LoadingIndicatorFlag.PopupLoader);
        }
    }

    public static UIPopup? Get(string popupName) => Popups.Get(popupName);
}
