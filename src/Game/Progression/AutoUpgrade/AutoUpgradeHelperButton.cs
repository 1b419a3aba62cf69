namespace LadleLane.Game;

/// <summary>Buys the cheapest next level of a station, or of a table, at each press and for as long as it is held.</summary>
public sealed partial class AutoUpgradeHelperButton(AutoUpgradeType type, AutoUpgradeTypeChanger changer) : Behaviour
{
    public const string Table = "Table", Cooking = "Cooking";

    /// <summary>A level that a tutorial waits for.</summary>
    public const int TableGoal = 10, CookingGoal = 15;

    private const int Tutorial = 16000;

    private readonly AutoUpgradeType _autoUpgradeType = type;
    private (string Kind, int Id, double Cost) minUpgradeType = ("", AutoUpgradeUtil.Nothing, double.MaxValue);

    /// <summary>The other button has come to the front, or this one.</summary>
    public Action? OnTypeChanged;

    /// <summary>A level has been bought here.</summary>
    public event Action? OnUpgrade;

    /// <summary>None while the player has nothing of this kind.</summary>
    private Building? Cheapest => minUpgradeType switch
    {
        (_, AutoUpgradeUtil.Nothing, _) => null,
        (Table, var id, _) => new TableBuilding(id),
        (_, var id, _) => new StationBuilding(id),
    };

    /// <summary>The next level is out of reach, or there is nothing to improve.</summary>
    public bool IsPool() => Cheapest is not { } building || building.NextLevelPrice > UserData.Info.Gold;

    public bool IsEnough() => !IsPool();

    public void OnClick()
    {
        if (IsPool()) MessagePopup.Show("Insufficient_Gold");
        else Improve(Cheapest!);
    }

    public void Refresh()
    {
        var isTable = _autoUpgradeType == AutoUpgradeType.TABLE;
        var (id, gold) = isTable ? AutoUpgradeUtil.GetLowestTable() : AutoUpgradeUtil.GetLowestCooking();
        minUpgradeType = (isTable ? Table : Cooking, id, gold);
        Describe(Cheapest);
        RefreshBtn();
    }

    protected override void OnEnabled()
    {
        UserData.Cooking.OnChangedDelegate += Refresh;
        UserData.Table.OnChangedDelegate += Refresh;
        UserData.Info.OnChangedGold += RefreshBtn;
        BuffController.OnChangedAbility += OnChangedAbility;
        OnTypeChanged += RefreshBtn;
        Refresh();
    }

    protected override void OnDisabled()
    {
        UserData.Cooking.OnChangedDelegate -= Refresh;
        UserData.Table.OnChangedDelegate -= Refresh;
        UserData.Info.OnChangedGold -= RefreshBtn;
        BuffController.OnChangedAbility -= OnChangedAbility;
        OnTypeChanged -= RefreshBtn;
    }

    /// <summary>A discount is known only seconds after the start, and may come or go at any time.</summary>
    private void OnChangedAbility(string abilityId)
    {
        if (abilityId == "cooking_upgrade") Refresh();
    }

    private void Improve(Building building)
    {
        building.Upgrade();
        G.Msg.Publish(new OnShowAnim("upgrade", icon));
        OnUpgrade?.Invoke();
        TellTutorial(building.Level);
        Punch();
        Refresh();
    }

    private void TellTutorial(int level)
    {
        var goal = _autoUpgradeType == AutoUpgradeType.TABLE ? TableGoal : CookingGoal;
        if (TutorialProcessor.IsPlaying && TutorialProcessor.CurrTutorialInfo?.Id == Tutorial && level >= goal)
            G.Msg.Publish(new OnAutoUpgradeSequenceComplete());
    }
}
