namespace LadleLane.Game;

/// <summary>The staff's lessons, a row for each.</summary>
[Popup(TrainingPopup.popupName)]
public sealed class TrainingPopup : UpgradePopup
{
    public const string popupName = "Training Popup";

    [Shown(popupName)]
    public static async Task Show()
    {
        var (_, popup) = await UIPopupCommonExtensions.Show<TrainingPopup>(popupName);
        popup.Show();
    }

    public static Task Hide() => Popups.Hide(popupName);

    protected override void Build()
    {
        var rows = ListOf(TrainingUtil.GetAbilityIds().Select(id => new TrainingCell(id)));
        AddWordAndPurse(AddPage("hud_training", "Host_Training", rows, wideHeight: 1630), "training_word", GoodsType.Gold);
    }
}

[OnHud(HudPlace.Training)]
public sealed class TrainingPopupButton : PopupOpenButton
{
    protected override Task Open() => TrainingPopup.Show();
}
