namespace LadleLane.Game;

/// <summary>When the mole comes, and what there is to be got out of it.</summary>
public static partial class AnimalFriendUtil
{
    public const string MolesToday = "thiefMole_Spawn";

    private const int ThiefMoleTutorial = 40000, FirstMoleSeconds = 180, DeathServings = 5;

    private static RewardData? thiefmoleDeathReward;

    public static Action? OnChangedActive_ThiefMole;

    public static int ThiefMoleDayLimit => DefaultUtil.GetDefaultIntValue("thiefmole_day_limit", 0);

    public static bool IsThiefMoleUnlock() => TutorialUtil.HasClearedTutorial(ThiefMoleTutorial);

    public static void OnStateChange_ThiefMole() => OnChangedActive_ThiefMole?.Invoke();

    [HasShortcut]
    public static Shortcut MoleShortcut() => new(
        ShortCutBtn.eBtnType.Thief, "hud_thief_mole", () => AF_ThiefMole.IsActive, () => true, () => AF_ThiefMole.Instance?.Object);

    /// <summary>After the day's last mole no more come until the game starts again.</summary>
    public static async Task ThiefMoleSequence(CancellationToken token)
    {
        var coolTime = DefaultUtil.GetDefaultIntValue("thiefmole_cool_time", 0);
        await Visits.StreetIsReady(token);
        await Visits.Poll(IsThiefMoleUnlock, 10, token);
        await Wait.Unscaled(FirstMoleSeconds, token);
        while (UserData.Info.GetDailyContentsCount(MolesToday) < ThiefMoleDayLimit)
        {
            await ThiefMoleWaitForSpawnCondition(token);
            await Visits.Guarded(SpawnThiefMole, token);
            UserData.Info.SetDailyContentsCount(MolesToday, UserData.Info.GetDailyContentsCount(MolesToday) + 1);
            await Wait.Unscaled(coolTime, token);
        }
    }

    public static Task ThiefMoleWaitForSpawnCondition(CancellationToken token) => Visits.Poll(() => Visits.IsScreenQuiet, 1, token);

    public static Task SpawnThiefMole()
    {
        AnimalFriendController.Place("AF_ThiefMole");
        return Task.CompletedTask;
    }

    public static RewardData GetThiefMoleClickReward()
    {
        float least = DefaultUtil.GetDefaultIntValue("thiefmole_click_reward_min", 0);
        float most = DefaultUtil.GetDefaultIntValue("thiefmole_click_reward_max", 0);
        return new RewardData("gold", Chance.Range(least, most) * UserData.Info.CatPoint);
    }

    /// <summary>A mole carries what the restaurant earned when it came.</summary>
    public static void ResetThiefMoleDeathReward() => thiefmoleDeathReward = new RewardData("gold", DeathServings * Visits.Income);

    public static RewardData GetThiefMoleDeathReward() => thiefmoleDeathReward ?? new RewardData("gold", 0);

    public static RewardData GetThiefMoleGiftReward()
    {
        var gift = WeightedDraw.Pick(TableDataManager.dicThiefMoleGift.Values, row => row.Probability)
            ?? throw new InvalidOperationException("The mole has no gifts");
        var isSurprise = gift.RewardItemId == "random_belongings";
        return new RewardData(isSurprise ? AnyBelonging() : gift.RewardItemId!, gift.RewardItemCount);
    }

    private static string AnyBelonging() => Chance.Pick([.. TableDataManager.dicBelongingsInfo.Values.Where(row => row.Obtainable)]).ItemId;
}
