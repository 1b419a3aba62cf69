namespace LadleLane.Game;

/// <summary>The player's settings. Each is kept where others read it, at the moment it is changed.</summary>
[Popup(OptionPopup.popupName)]
public sealed partial class OptionPopup : UIPopupCommon, IOnClickBack
{
    public const string popupName = "Options Popup";

    private static readonly int[] frameRates = [30, 45, 60];

    [Shown(popupName)]
    public static async Task Show()
    {
        var (page, popup) = await UIPopupCommonExtensions.Show<OptionPopup>(popupName);
        page.Init();
        popup.Show();
        page.RefreshSeasonEventBtn();
    }

    public void Init()
    {
        buildVersionText.SetCatText(GameInfo.Version);
        GamerIdText.SetCatText(AccountUtil.AccountId);
        RefreshLanguage();
        RefreshFps();
        RefreshSoundStatus();
        RefreshETCStatus();
        RefreshPushAgreements();
        platformLink.Refresh();
        tabs.Choose(0);
    }

    public void CopyUserId()
    {
        Device.Clipboard(AccountUtil.AccountId);
        MessagePopup.Show("noty_copy_account_id");
    }

    public void OpenTermsAndConditions() => DocumentPopup.OpenTerms();

    public void OpenPrivacy() => DocumentPopup.OpenPrivacy();

    public void OpenContact() => Device.OpenAddress(ProjectConfig.ContactPage);

    public static string EscapeURL(string url) => Uri.EscapeDataString(url);

    /// <summary>An open list goes first.</summary>
    public void OnClickBack()
    {
        if (DropDownCountryCode.IsOpen || DropDownFps.IsOpen) CloseLists();
        else Popup.Hide();
    }

    public void ApplyLanguage(int index)
    {
        var language = Languages.All.ElementAtOrDefault(index) ?? "en";
        FontUtil.PreloadAssetsRelatedLang(language);
        AccountUtil.Language = language;
        AccountChoices.LanguageWasChosen();
        RefreshLanguage();
    }

    public void ApplyFps(int index)
    {
        Clocks.FrameRate = frameRates.ElementAtOrDefault(index) is > 0 and var rate ? rate : frameRates[0];
        OptionUtil.FrameRate = Clocks.FrameRate;
        Preferences.File.Save();
    }

    protected override void OnShow()
    {
        base.OnShow();
        SleepPopup.OnSleepAction += CloseLists;
    }

    protected override void OnHide()
    {
        base.OnHide();
        CloseLists();
        SleepPopup.OnSleepAction -= CloseLists;
    }

    private void CloseLists()
    {
        DropDownCountryCode.Close();
        DropDownFps.Close();
    }

    private void RefreshLanguage()
    {
        if (Languages.All.ToList().IndexOf(AccountUtil.Language) is >= 0 and var index) DropDownCountryCode.Index = index;
    }

    private void RefreshFps()
    {
        if (!frameRates.Contains(Clocks.FrameRate)) Clocks.FrameRate = 60;
        DropDownFps.Index = frameRates.IndexOf(Clocks.FrameRate);
    }
}
