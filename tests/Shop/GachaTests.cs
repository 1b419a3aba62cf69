namespace LadleLane.Tests;

public sealed class GachaTests : ShopVisit
{
    private const string Drum = GachaPopup.popupName;

    private static int Copies => UserData.Equipment.GetAllEquipment().Sum(owned => owned.itemCount);

    private static bool WaitsForTap => Find(Drum, "tapHint").IsActive;

    [Fact]
    public void The_chances_are_what_the_list_says()
    {
        Fill(("hat001", 1), ("hat002", 2), ("hat003", 3));
        GachaPopup.Show().Forget();
        Assert.Empty(Shown());
        Street.Run(0.5);
        Press("Gacha Popup/probabilityBtn");
        var rows = ((ScrollList)Find(GachaProbabilityPopup.popupName, "list")).Shown.Values;
        Assert.Equal(["50%", "33.33%", "16.67%"], rows.Select(row => ((Label)row.Find("probability")!).Text));
        Assert.False(IsBusy);

        var drawn = GachaUtil.ClaimRandomGacha(6000);
        for (var hat = 1; hat <= 3; hat++) Assert.Equal(hat * 100 / 6.0, drawn.Count(prize => prize.itemId == $"hat00{hat}") / 60.0, 2.0);
        Assert.Equal([1, 2, 3], drawn.Select(prize => prize.count).Distinct().Order());
    }

    [Fact]
    public void Three_balls_lock_the_screen_until_the_third_tap_and_a_kill_loses_nothing()
    {
        UserData.Info.Gem = GachaUtil.Gacha3DiaPrice;
        Open();
        Press("Gacha Popup/tripleBtn");
        Press("YesorNo/yesBtn");
        var copies = Copies;
        Input.Key("escape");
        UserData.Info.Gem += 1;
        for (var ball = 0; ball < 3; ball++)
        {
            Assert.True(Street.RunUntil(() => WaitsForTap, 6));
            TakeGoldOfTheNight();
            Assert.True(WaitsForTap);
            if (ball == 2) Assert.Equal(Owned(), Shown());
            Assert.Null(Screens.FindPressable("Gacha Popup/Close"));
            Assert.True(GameEtcController.blockBackKey);
            if (ball == 1) Input.Key("escape");
            else Input.Press(new Vector2(20, 20));
            Street.Run(0.1);
        }
        Assert.False(GameEtcController.blockBackKey);
        Press("Gacha Popup/Close");

        Load();
        Assert.InRange(copies, 3, 9);
        Assert.Equal((0, copies, 1), (UserData.Info.Gem, Copies, UserData.Info.gachaCount));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_lock_is_lifted_when_the_show_is_cut_short(bool byBadRow)
    {
        if (byBadRow) Fill(("boots", 1));
        FilmsEnd(watched: true);
        Open();
        Press("Gacha Popup/singleBtn");
        if (!byBadRow)
        {
            GachaPopup.Hide().Forget();
            Open();
        }
        Assert.NotNull(Screens.FindPressable("Gacha Popup/tripleBtn"));
        Input.Key("escape");
        Assert.False(Popups.IsUp(Drum));
    }

    [Fact]
    public void The_lesson_draws_for_nothing_then_films_pay_while_they_last_and_then_gems()
    {
        Street.Set("gacha_ads_count", "0");
        UserData.Info.Gem = GachaUtil.Gacha1DiaPrice;
        TutorialProcessor.CurrTutorialInfo = new() { Id = 31000 };
        TutorialProcessor.CurrSequenceInfo = new() { Id = 31001 };
        FilmsEnd(watched: false);
        Open();
        DrawOne();
        Assert.Equal((10, GachaUtil.Gacha1DiaPrice), (UserData.Equipment.GetEquipmentById("acc001")!.itemCount, UserData.Info.Gem));

        TutorialProcessor.CurrTutorialInfo = null;
        Street.Set("gacha_ads_count", "1");
        Press("Gacha Popup/singleBtn");
        Assert.Equal((Text("failed_ads_watch"), 10), (Toast, Copies));
        FilmsEnd(watched: true);
        DrawOne();
        Assert.Equal((0, GachaUtil.Gacha1DiaPrice), (GachaUtil.GetAdsFreeGachaCount(), UserData.Info.Gem));
        DrawOne();
        Assert.Equal((0, 3), (UserData.Info.Gem, UserData.Info.gachaCount));
    }

    /// <summary>The computer slept, and woke with a card over the prize.</summary>
    private static void TakeGoldOfTheNight()
    {
        OfflinePopup.Show().Forget();
        Street.Run(0.5);
        var spot = Finger.Hold("Offline Popup/goNormalRewardBtn");
        Street.Run(0.1);
        Input.PointerUp(spot);
        Street.Run(0.5);
        Assert.False(Popups.IsUp(OfflinePopup.popupName));
    }

    private static IEnumerable<string> Owned() =>
        UserData.Equipment.GetAllEquipment().Select(owned => NItemUtil.GetItemInfo(owned.itemId)!.ItemIconImage).Order();

    private static IEnumerable<string> Shown() =>
        Find(Drum).Below().OfType<Picture>().Where(picture => picture is { Name: "icon", IsActive: true })
            .Select(icon => icon.Address).Order();

    private static void Open()
    {
        GachaPopup.Show().Forget();
        Street.Run(0.5);
    }

    private static void DrawOne()
    {
        Press("Gacha Popup/singleBtn");
        if (Popups.IsUp("YesorNo")) Press("YesorNo/yesBtn");
        Street.Run(4.6);
        Assert.False(WaitsForTap);
        Street.Run(0.4);
        Press("Gacha Popup/tap");
    }

    private static void Fill(params (string itemId, int weight)[] rows)
    {
        TableDataManager.dicBelongingsGachaInfo.Clear();
        foreach (var (itemId, weight) in rows)
            TableDataManager.dicBelongingsGachaInfo[itemId] = new() { ItemId = itemId, MinCount = 1, MaxCount = 3, Weighted = weight };
    }
}
