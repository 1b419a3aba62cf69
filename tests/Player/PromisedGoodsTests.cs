namespace LadleLane.Tests;

/// <summary>What the player has been promised comes by itself, and stays theirs until it has really arrived.</summary>
public sealed class PromisedGoodsTests
{
    [Fact]
    public void A_monthly_package_sends_its_mail_at_midnight_and_at_the_first_start_of_a_day()
    {
        var game = new SavedGame("2025-06-01 23:59:50");
        TimeUtil.Initialize().WaitFor();
        var month = TableDataManager.dicShopPackageInfo.Values.First(row => row.PackageType == nameof(ePackageType.monthly_package));
        var daily = month.DailyShopRewardIdList!.Length;
        UserData.Shop.Purchase(month.Id, 1);
        var mails = UserData.Mail.GetMailList().Count;
        TestGame.Run(20);
        Assert.Equal(mails + daily, UserData.Mail.GetMailList().Count);

        Assert.True(SavedGame.Save());
        Clocks.Reset(Clocks.UtcNow.AddDays(1));
        TimeUtil.Initialize().WaitFor();
        game.Load();
        Assert.Equal(mails + 2 * daily, UserData.Mail.GetMailList().Count);
    }

    [Theory]
    [InlineData("mail")]
    [InlineData("attendance")]
    [InlineData("daily mission")]
    [InlineData("achievement")]
    [InlineData("dealer")]
    [InlineData("pass")]
    [InlineData("event attendance")]
    public void A_claim_that_cannot_be_paid_stays_open(string kind)
    {
        Street.Load();
        var claim = Prepare(kind);
        var kinds = TableDataManager.dicAllItemInfo.Values.ToDictionary(item => item, item => item.ItemType);
        foreach (var item in kinds.Keys) item.ItemType = -1;
        Assert.False(claim());
        foreach (var (item, type) in kinds) item.ItemType = type;
        Assert.True(claim());
    }

    /// <summary>Gives what makes the claim and says whether it counts as made.</summary>
    private static Func<bool> Prepare(string kind)
    {
        UserData.Attendance.ResetIfCan();
        UserData.Dealer.ResetIfCan();
        MissionUtil.AddValue(MissionType.CellFood, 1000);
        var mail = new UMailData { mail_uuid = "gift", itemId = "gem", itemCount = 1, can_receive_end_level = -1 };
        mail.expired_time = TimeText.Write(TimeUtil.Now.AddDays(1));
        UserData.Mail.AddMail(mail);
        var offer = UserData.Dealer.GetAllDealerItem()[0];
        TableDataManager.dicPassDataInfo["1"] = new() { Id = "1", RewardItemIds = ["gem"], RewardItemCounts = [1] };
        var step = new UPassData(1);
        var days = new USeasonEventAttendance { day_counter = 1 };
        var day = new SeasonEventAttendanceData { Id = "1", CompleteValue = 1, RewardItemId = "gem", RewardItemCount = 1 };
        return kind switch
        {
            "mail" => () => After(() => UserData.Mail.Receive("gift", 1)) && mail.Received,
            "attendance" => () => UserData.Attendance.Claim(isFree: true, day: 1),
            "daily mission" => () => UserData.DailyMission.Claim((int)MissionType.CellFood),
            "achievement" => () => UserData.Achieve.Claim(801),
            "dealer" => () => UserData.Dealer.CanPurchase(offer.id) && After(() => UserData.Dealer.Purchase(offer.id)),
            "pass" => () => After(step.ClaimReward) && step.rewarded,
            _ => () => After(() => days.RewardClaim(day)) && days.IsRewarded(day),
        };

        static bool After(Action claim)
        {
            claim();
            return true;
        }
    }
}
