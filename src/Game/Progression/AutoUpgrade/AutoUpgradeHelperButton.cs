namespace LadleLane.Game;

/// <summary>Buys the cheapest next level of a station, or of a table, at each press and for as long as it is held.</summary>
public sealed partial class AutoUpgradeHelperButton : Button
{
    /// <summary>A level that a tutorial waits for.</summary>
    private const int Tutorial = 16000, TableGoal = 10, CookingGoal = 15;

    private readonly AutoUpgradeType _autoUpgradeType;
    private readonly Func<AutoUpgradeType> mode;
    private Building? cheapest;

    /// <summary>A level has been bought here.</summary>
    public event Action? OnUpgrade;

    /// <summary>The next level is out of reach, or there is nothing to improve.</summary>
    public bool IsPool() => cheapest is null || cheapest.NextLevelPrice > UserData.Info.Gold;

    /// <summary>The next level can be had.</summary>
    public bool IsEnough() => !IsPool();

    public void Buy()
    {
        if (IsPool())
        {
            MessagePopup.Show("Insufficient_Gold");
            return;
        }
        cheapest!.Upgrade();
        G.Msg.Publish(new OnShowAnim("upgrade", icon));
        OnUpgrade?.Invoke();
        TellTutorial(cheapest.Level);
        RefreshAll();
    }

    public void RefreshAll()
    {
        var (id, _) = _autoUpgradeType == AutoUpgradeType.TABLE ? AutoUpgradeUtil.GetLowestTable() : AutoUpgradeUtil.GetLowestCooking();
        cheapest = id == AutoUpgradeUtil.Nothing ? null : Building.Of(_autoUpgradeType == AutoUpgradeType.TABLE ? CraftBuildType.TABLE : CraftBuildType.COOK, id);
        Describe();
        RefreshBtn();
    }

    protected override void OnActiveChanged()
    {
        base.OnActiveChanged();
        UserData.Cooking.OnChangedDelegate -= RefreshAll;
        UserData.Table.OnChangedDelegate -= RefreshAll;
        UserData.Info.OnChangedGold -= RefreshBtn;
        if (!IsActive) return;
        UserData.Cooking.OnChangedDelegate += RefreshAll;
        UserData.Table.OnChangedDelegate += RefreshAll;
        UserData.Info.OnChangedGold += RefreshBtn;
        RefreshAll();
    }

    private void TellTutorial(int level)
    {
        var goal = _autoUpgradeType == AutoUpgradeType.TABLE ? TableGoal : CookingGoal;
        if (TutorialProcessor.IsPlaying && TutorialProcessor.CurrTutorialInfo?.Id == Tutorial && level >= goal) G.Msg.Publish(new OnAutoUpgradeSequenceComplete());
    }
}
