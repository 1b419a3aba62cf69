namespace LadleLane.Game;

/// <summary>The main part of the player's data: what is owned, how far the player has come, and when things come again.</summary>
public sealed partial class UserInfo : UserBase
{
    private UInfoData data = new();

    public override string keyName => "UInfoData";

    /// <summary>
    /// Stamps the time of the save. The time away that isn't paid for yet still counts as such: who closes the game
    /// before that is offered its gold at the next start.
    /// </summary>
    public override void Save()
    {
        data.updateAt = TimeText.Write(TimeUtil.Now);
        StampLastPlayedTime(TimeUtil.NowUnixSeconds - TimeAway.Unpaid);
        if (SavedLast is UserInfo saved) KeepTime(saved.data);
        base.Save();
    }

    public override string ToString() => SaveJson.Write(data);

    public override Action Read(string text)
    {
        var read = SaveJson.Read<UInfoData>(text);
        CheckInnerTexts(read);
        return () =>
        {
            data = read;
            DropInfiniteGold();
        };
    }

    protected override void InitData()
    {
        var now = TimeText.Write(TimeUtil.Now);
        data = new UInfoData
        {
            ability = "{}",
            benefitAbility = "{}",
            blessAbility = "{}",
            trainingAbility = "{}",
            timeAbility = "{}",
            flags = "{}",
            gold = DefaultUtil.GetDefaultIntValue("default_gold"),
            gem = DefaultUtil.GetDefaultIntValue("default_gem"),
            fishingBaitCount = DefaultUtil.GetDefaultIntValue("default_bait_count"),
            area_level = 1,
            last_auto_save_time = TimeUtil.NowUnixSeconds,
            createAt = now,
            updateAt = now,
        };
    }

    /// <summary>The nested JSON texts are only parsed later, during play. A broken one must fail now, at load.</summary>
    private static void CheckInnerTexts(UInfoData read)
    {
        string[] counts =
            [read.ability, read.benefitAbility, read.blessAbility, read.timeAbility, read.trainingAbility, read.dailyContentsCountFlags];
        foreach (var text in counts) new NumbersText<int>().Read(text);
        new NumbersText<bool>().Read(read.flags);
    }

    /// <summary>Saves from before amounts were capped can hold it.</summary>
    private void DropInfiniteGold()
    {
        if (!double.IsFinite(Gold)) Gold = 0;
        if (!double.IsFinite(LuckyCatGold)) LuckyCatGold = 0;
    }
}
