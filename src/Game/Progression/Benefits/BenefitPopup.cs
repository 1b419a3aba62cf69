namespace LadleLane.Game;

/// <summary>The bonuses that gems buy, a row for each.</summary>
[Popup(BenefitPopup.popupName)]
public sealed class BenefitPopup : UpgradePopup
{
    public const string popupName = "Benefit Popup";

    [Shown(popupName)]
    public static async Task Show()
    {
        var (_, popup) = await UIPopupCommonExtensions.Show<BenefitPopup>(popupName);
        popup.Show();
    }

    public static Task Hide() => Popups.Hide(popupName);

    protected override void Build()
    {
        var rows = ListOf(BenefitUtil.GetAbilityIds().Select(id => new BenefitCell(id)));
        AddWordAndPurse(AddPage("hud_benefit", "Host_Benefits", rows, wideHeight: 1350), "benefit_word", GoodsType.Dia);
    }
}

[OnHud(HudPlace.Benefits)]
public sealed class BenefitPopupButton : PopupOpenButton
{
    protected override Task Open() => BenefitPopup.Show();

    protected override void OnClick()
    {
        if (!TutorialProcessor.IsPlaying || BenefitUtil.PlayingFirstTutorial) base.OnClick();
    }
}
