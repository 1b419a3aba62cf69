namespace LadleLane.Game;

/// <summary>The player's cooking stations. Who changes them has checked and paid the price.</summary>
public sealed partial class UserCooking : UserList<UCookingData>
{
    public event VoidDelegate? OnNewCookingDelegate;
    public event VoidDelegate? OnChangedDelegate;
    public event IntDelegate? OnChangedSpecificCookingDelegate;
    public event IntDelegate? OnChangedSpecificCookingLevelDelegate;

    public override string keyName => "UCookingData";

    public List<UCookingData> cookingData => Records;

    public UCookingData Create(int id, int? skinType = null)
    {
        var row = TableDataManager.dicCookingInfo[id.ToString()];
        var station = new UCookingData
        {
            id = id,
            food_type = row.FoodType,
            lv1Unlocked = true,
            skinType = skinType ?? row.ShapeList[0],
        };
        Records.Add(station);
        CloudServicesController.LogEvent("CRAFTING_COOKING", "cooking_id", id.ToString());
        Deeds.Report(MissionType.CraftingCookArea, 1, id);
        RaiseOpened(id);
        return station;
    }

    /// <summary>Opens the second (1) or third (2) place to cook; the first is open from the beginning.</summary>
    public UCookingData? Unlock(int id, int spot)
    {
        if (GetCookingObjectData(id) is not { } station || !CookingUtil.CanUnlock(id, spot)) return null;
        if (spot == 1) station.lv2Unlocked = true;
        if (spot == 2) station.lv3Unlocked = true;
        RaiseOpened(id);
        return station;
    }

    public UCookingData? Upgrade(int id)
    {
        if (GetCookingObjectData(id) is not { } station) return null;
        station.level++;
        GrantCatPoint(station.level);
        Deeds.Report(MissionType.UpgradeCookArea, 1, id);
        OnChangedDelegate.Raise();
        OnChangedSpecificCookingLevelDelegate.Raise(id);
        OnChangedSpecificCookingDelegate.Raise(id);
        return station;
    }

    public UCookingData? IsNewFlagUpdate(int id, int spot)
    {
        if (spot is < 0 or > 2) throw new ArgumentException("undefined");
        if (GetCookingObjectData(id) is not { } station) return null;
        if (spot == 0) station.playedLv1Effect = true;
        if (spot == 1) station.playedLv2Effect = true;
        if (spot == 2) station.playedLv3Effect = true;
        return station;
    }

    private static void GrantCatPoint(int level)
    {
        if (CookingUtil.IsStarLevel(level))
            RewardTransactor.Transact(new RewardData(LogData.ItemId.catpoint, 1, 0),
                new LogData(LogData.Category.COOKING, LogData.SubCategory.COOKING_UNLOCK));
    }

    private void RaiseOpened(int id)
    {
        OnNewCookingDelegate.Raise();
        OnChangedDelegate.Raise();
        OnChangedSpecificCookingDelegate.Raise(id);
    }
}
