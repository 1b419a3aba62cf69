using System.Globalization;

namespace LadleLane.Game;

public sealed class TrainingCell : PercentCell
{
    private readonly BuyButton upgradeBtn;
    private readonly Panel disabledButton;

    public TrainingCell(string abilityId) : base(abilityId)
    {
        upgradeBtn = AddButton(new BuyButton("upgradeBtn", "", () => TrainingUtil.CanUpgrade(abilityId), Upgrade)
        {
            PartNames = ("upgradeBtnImage", "upgradePrice"),
            Repeats = true,
        });
        if (abilityId == "chef_cook_speed") upgradeBtn.Mark("touch_training_cook");
        if (abilityId == "waiter_tip_rate") upgradeBtn.Mark("touch_training_tip");
        disabledButton = AddMaxCover("disabledButton");
    }

    private bool IsMax => TrainingUtil.CanUpgrade(abilityId) == StatusCode.IS_MAX;

    public new void Refresh()
    {
        var (row, reached) = TrainingUtil.GetTrainingData(abilityId);
        AssetAddressUtil.LoadBundleSpriteApply(icon, row.IconImage);
        title.Localise(row.ExplainText);
        level.SetCatText(IsMax ? "MAX" : "Lv. " + TextUtil.ToComma(reached));
        ShowPercents(PercentAt(reached), IsMax ? null : PercentAt(reached + 1));
        disabledButton.SetActive(IsMax);
        if (!IsMax) upgradeBtn.Gold = TrainingUtil.GetTrainingAbilityPriceTargetLevel(abilityId, reached);
        RefreshUpgradeBtnImage();
    }

    public void RefreshUpgradeBtnImage()
    {
        if (!IsMax) upgradeBtn.ShowIfAffordable();
    }

    protected override void Subscribe()
    {
        UserData.Info.OnChangedGold += RefreshUpgradeBtnImage;
        Refresh();
    }

    protected override void Unsubscribe() => UserData.Info.OnChangedGold -= RefreshUpgradeBtnImage;

    private string PercentAt(int at) =>
        TrainingUtil.GetTrainingAbilityPercentTargetLevel(abilityId, at).ToString("F2", CultureInfo.InvariantCulture);

    private void Upgrade()
    {
        TrainingUtil.Upgrade(abilityId);
        Refresh();
        CelebrateLevel();
    }
}
