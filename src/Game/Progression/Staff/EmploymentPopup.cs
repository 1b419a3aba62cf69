namespace LadleLane.Game;

/// <summary>Cats for hire: servers on one page, cooks on the other, a row for each kind of food.</summary>
[Popup(EmploymentPopup.popupName)]
public sealed partial class EmploymentPopup : UIPopupCommon, IUI_Popup_ShortCut
{
    public const string popupName = "Employment Popup";

    public const string Servers = "WAITER", Chefs = "CHEF";

    /// <summary>Stays as the player left it.</summary>
    private string lastTab = "";

    [Shown(popupName)]
    public static async Task Show()
    {
        var (employment, popup) = await UIPopupCommonExtensions.Show<EmploymentPopup>(popupName);
        employment.Init();
        popup.Show();
    }

    public static Task Hide() => Popups.Hide(popupName);

    /// <summary>The cat that knows everybody looks in from above, or not.</summary>
    public static Task SetAnim(bool isOn) => GuideCat.SetAnim(popupName, isOn);

    public void Init()
    {
        RefreshRedDot();
        Refresh();
    }

    public void Refresh() => ChangeTab(string.IsNullOrWhiteSpace(lastTab) ? Servers : lastTab);

    public void OnClick() => Refresh();

    public void ChangeTab(string tabType)
    {
        if (tabType == lastTab) return;
        lastTab = tabType;
        employmentTabs.Choose(tabType == Servers ? 0 : 1);
        ButtonAnimationUtil.ButtonAnimation(employmentTabs.Children[employmentTabs.Index]);
    }

    public void RefreshRedDot()
    {
        waiterRedDot.SetActive(CatUtil.HasAnyCanPurchaseWaiter());
        chefRedDot.SetActive(CatUtil.HasAnyCanPurchaseChef());
    }

    protected override void OnShow()
    {
        base.OnShow();
        UserData.Cat.OnChangedCat += RefreshRedDot;
        UserData.Info.OnChangedGold += RefreshRedDot;
    }

    protected override void OnHide()
    {
        base.OnHide();
        UserData.Cat.OnChangedCat -= RefreshRedDot;
        UserData.Info.OnChangedGold -= RefreshRedDot;
    }
}
