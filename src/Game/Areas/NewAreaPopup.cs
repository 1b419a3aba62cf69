namespace LadleLane.Game;

/// <summary>Tells what can be cooked in the part of the street that has just opened.</summary>
[Popup(NewAreaPopup.popupName)]
public sealed partial class NewAreaPopup : UIPopupCommon
{
    public const string popupName = "New Area Popup";

    [Shown(popupName)]
    public static async Task<NewAreaPopup> Show()
    {
        var (page, popup) = await UIPopupCommonExtensions.Show<NewAreaPopup>(popupName);
        page.Refresh();
        popup.Show();
        return page;
    }

    public static Task Hide() => Popups.Hide(popupName);

    public void Init() => Refresh();

    public void OnClick() => Refresh();

    public void Refresh()
    {
        DecoDespawnAll();
        areaName.Localise($"area_{UserData.Info.AreaLevel}_name");
        foreach (var id in AreaUtil.GetAreaExtendInfo(UserData.Info.AreaLevel)?.AreaOpenCookIds ?? [])
            contentView.Add(new NewAreaCookImageSlot()).Init(id);
    }

    public void DecoDespawnAll()
    {
        foreach (var slot in contentView.Children.ToArray()) slot.Destroy();
    }
}

/// <summary>Shows the news about the street once more.</summary>
public sealed class NewAreaPopupButton : PopupOpenButton
{
    protected override Task Open() => NewAreaPopup.Show();
}
