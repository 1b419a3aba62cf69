namespace LadleLane.Tests;

public sealed class RewardedFilmTests : IDisposable
{
    private readonly Lane lane = new();

    private static string Belongings => StateReport.Player().ToJsonString();

    public void Dispose() => lane.Dispose();

    /// <param name="buttons">The last of them asks for the film.</param>
    [Theory]
    [InlineData(LuckyCatInfoPopup.popupName, "adClaim")]
    [InlineData(FatcatRewardPopup.popupName, "adClaim")]
    [InlineData(CottonCandyRewardPopup.popupName, "adClaimBtn")]
    [InlineData(ThiefMoleRewardPopup.popupName, "goRewardBtn")]
    [InlineData(DealerPopup.popupName, "slot2/purchaseButton")]
    [InlineData(DealerPopup.popupName, "refreshBtn")]
    [InlineData(OfflinePopup.popupName, "goAdRewardBtn")]
    [InlineData(BlessInfoPopup.popupName, "bless 2/actionButton")]
    [InlineData(GachaPopup.popupName, "singleBtn")]
    [InlineData(ShopPopup.popupName, "Shop Popup/GEM", "gem_ads/pruchaseBtn")]
    [InlineData(MailPopup.popupName, "mail double/btn", "yesBtn")]
    [InlineData(RamenMiniGamePopup.popupName, "adBtn")]
    [InlineData(FountainInfoPopup.popupName, "adBtn")]
    [InlineData(FishingResearchPopup.popupName, "adReduceBtn")]
    public void A_film_that_is_closed_early_gives_nothing(string screen, params string[] buttons)
    {
        Lane.Open();
        BeInNeed();
        ScreenList.Show(screen).WaitFor();
        Street.Run(2);
        var before = Belongings;
        foreach (var button in buttons) Lane.Press(button);
        lane.EndFilm(seen: false);
        Street.Run(3);
        Assert.Equal(before, Belongings);
    }

    /// <summary>Of all that films are offered for. The lucky cat is full, so that nothing grows by itself.</summary>
    private static void BeInNeed()
    {
        var player = UserData.Info;
        player.LuckyCatGold = LuckyCatUtil.MaxCollectGold;
        player.ramenMiniGameGameCoin = 0;
        player.ConsumeFountainCoin(-player.FountainCoinCount);
        player.FishingPoint = 100;
        FishingUtil.StartResearching(1);
        player.StampLastPlayedTime(TimeUtil.NowUnixSeconds - 3600);
        TimeAway.Remember();
        UserData.Mail.AddMail(new UMailData
        {
            mail_uuid = "double",
            itemId = "gem",
            itemCount = 5,
            can_ad_double_reward = true,
            can_receive_end_level = -1,
            expired_time = TimeText.Write(TimeUtil.Now.AddDays(1)),
        });
    }
}
