namespace LadleLane.Tests;

public class CollectionTests : PlayerTests
{
    private readonly List<string> told = [];

    [Fact]
    public void Decorations_are_placed_moved_and_put_away()
    {
        var deco = UserData.CustomDeco;
        deco.OnNewDecoEquipDelegate += spot => told.Add($"equipped {spot}");
        deco.OnChangedDecoDelegate += spot => told.Add($"changed {spot}");
        deco.OnMovedDecoDelegate += (from, to) => told.Add($"moved {from} {to}");
        deco.OnRemoveDecoDelegate += spot => told.Add($"removed {spot}");

        deco.Equip(4, 12);
        deco.Equip(4, 13);
        Assert.True(deco.Move(4, 4, 12));
        Assert.True(deco.Move(4, 9, 12));
        Assert.False(deco.Move(4, 9, 12));
        deco.Remove(4);
        Assert.Equal(["equipped 4", "equipped 4", "changed 4", "moved 4 9", "equipped 9"], told);
        Assert.Equal("""[{"id":9,"decoId":12}]""", deco.ToString());

        deco.Equip(1, 13);
        deco.Move(1, 9, 13);
        Assert.Equal((1, 0), (deco.GetEquipDecoCount(12), deco.GetEquipDecoCount(13)));
    }

    [Fact]
    public void Belongings_need_more_copies_with_every_level()
    {
        TableDataManager.dicBelongingsInfo = new() { ["hat"] = new() { ItemId = "hat", UpgradeCount = 5, MaxLevel = 3 } };
        var hat = UserData.Equipment.UpsertNewItem("hat", 100, 0);
        UserData.Equipment.FirstFreeSkin("hat");
        Assert.False(UserData.Inventory.HasRealItem("hat"));
        var left = new List<int>();
        for (var upgrade = 0; upgrade < 4; upgrade++) left.Add(UserData.Equipment.Upgrade("hat")!.itemCount);
        Assert.Equal([95, 88, 78, 78], left);
        Assert.Equal((3, 100), (hat.upgradeLevel, UserData.Inventory.GetItemCount("hat")));
        Assert.True(UserData.Inventory.HasRealItem("hat"));
        Assert.Equal(1, UserData.Equipment.FirstFreeSkin("scarf").upgradeLevel);
    }

    [Fact]
    public void The_dealer_draws_by_type_and_sells_each_good_once()
    {
        TableDataManager.dicDealerInfo = [];
        foreach (var (type, rows) in new[] { (1, 5), (2, 3), (3, 4) })
            for (var row = 1; row <= rows; row++)
                TableDataManager.dicDealerInfo[$"{type}{row}"] =
                    new() { Index = type * 10 + row, Type = type, ItemId = "gem", Count = 2 };
        UserData.Dealer.ResetIfCan();
        var offers = UserData.Dealer.GetAllDealerItem();
        Assert.Equal("11111223333", string.Concat(offers.Select(offer => offer.id / 10)));
        UserData.Dealer.Purchase(11);
        UserData.Dealer.Purchase(11);
        UserData.Dealer.Purchase(99);
        Assert.Equal(2, UserData.Info.Gem);
        Assert.True(UserData.Dealer.HasPurchased(11));
    }

    [Fact]
    public void The_dealer_says_a_minute_after_midnight_that_there_are_fresh_goods()
    {
        TableDataManager.dicDealerInfo = [];
        GoTo("2025-06-01 23:59:59");
        UserData.Dealer.OnCanResetTime += () => told.Add("fresh goods");
        UserData.Dealer.Reset();
        UserData.Dealer.Reset();
        for (var step = 0; step < 608; step++) GameLoop.Step(0.1, Clocks.UtcNow.AddSeconds(0.1));
        Assert.Empty(told);
        for (var step = 0; step < 5; step++) GameLoop.Step(0.1, Clocks.UtcNow.AddSeconds(0.1));
        Assert.Equal(["fresh goods"], told);
    }

    [Fact]
    public void Research_takes_its_time_and_films_shorten_it()
    {
        TableDataManager.dicFishingResearchInfo = new() { ["3"] = new() { Index = 3, DefaultTime = 60, AddTime = 30 } };
        var research = UserData.Research;
        research.FromString("""[{"id":3,"level":2}]""");
        research.StartResearching(3, minutes: 120);
        var node = research.GetCurrentResearchingData()!;
        Assert.Equal(TimeUtil.NowUnixSeconds + 120 * 60, node.completeTime);
        research.ReduceCurrentResearchingAdTime(node.completeTime - 15 * 60);
        Assert.Equal((2, 1), (node.level, node.reduceAdTimeCount));
        research.CompleteResearching();
        research.CompleteResearching();
        Assert.Equal((3, 0, -1), (node.level, node.reduceAdTimeCount, research.GetCurrentResearchingIdx()));
    }

    [Fact]
    public void Invites_keep_their_rewards_as_a_text_within_the_text()
    {
        var invites = UserData.FriendInvite;
        Assert.Equal("""{"inviteCount":0,"listRewarded":"[]"}""", invites.ToString());
        var saved = """{"inviteCount":3,"listRewarded":"[{\"idx\":1,\"receivedCount\":1}]"}""";
        invites.FromString(saved);
        Assert.Equal((saved, 1, 0), (invites.ToString(), invites.GetReceivedCount(1), invites.GetReceivedCount(2)));
        invites.FromString("""{"inviteCount":4,"listRewarded":""}""");
        Assert.Equal((4, 0), (invites.inviteCount, invites.rewarded.Count));
    }

    [Fact]
    public void A_mail_pays_once_and_twice_as_much_after_a_film()
    {
        UserData.Mail.AddMail(new UMailData
        { mail_uuid = "a", itemId = "gem", itemCount = 50, expired_time = "06/02/2025 10:00:00", can_receive_end_level = -1 });
        UserData.Mail.Receive("a", 2);
        UserData.Mail.Receive("a", 2);
        Assert.Equal(100, UserData.Info.Gem);
    }
}
