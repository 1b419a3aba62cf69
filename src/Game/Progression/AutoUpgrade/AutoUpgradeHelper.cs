namespace LadleLane.Game;

/// <summary>
/// Upgrades without a search: one button for the cheapest station, one for the cheapest table. It waits for the first station.
/// </summary>
[OnHud(HudPlace.QuickUpgrades)]
public sealed class AutoUpgradeHelper : Widget
{
    private readonly AutoUpgradeTypeChanger changer;

    public AutoUpgradeHelper() : base("AutoUpgradeHelper")
    {
        Size = new Vector2(440, 250);
        changer = Add(new Widget("upgrades") { Anchor = Anchor.Fill }).AddBehaviour(new AutoUpgradeTypeChanger());
    }

    protected override void OnActiveChanged()
    {
        base.OnActiveChanged();
        UserData.Cooking.OnChangedDelegate -= ShowWhenOfUse;
        UserData.Table.OnChangedDelegate -= ShowWhenOfUse;
        if (!IsActive) return;
        UserData.Cooking.OnChangedDelegate += ShowWhenOfUse;
        UserData.Table.OnChangedDelegate += ShowWhenOfUse;
        ShowWhenOfUse();
    }

    private void ShowWhenOfUse() => changer.Object.SetActive(AutoUpgradeUtil.CanShow);
}
