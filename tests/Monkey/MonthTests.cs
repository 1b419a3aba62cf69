namespace LadleLane.Tests;

/// <summary>A player who owns everything, never closes the game and comes by once a day.</summary>
public sealed class MonthTests(ITestOutputHelper output) : IDisposable
{
    private readonly Sitting game = new(seed: 1);

    public void Dispose() => game.Dispose();

    [Fact]
    public void Three_days_with_everything_owned_leave_nothing_stuck() => Live(days: 3, minutesADay: 0);

    /// <summary>The first half fills what has a size of its own: pools, popups, the claimed mails.</summary>
    [Fact(Explicit = true)]
    public void In_thirty_days_neither_memory_nor_the_save_grows_without_end()
    {
        var days = Live(days: 30, minutesADay: 2);
        var (middle, last) = (days[14], days[^1]);
        Assert.InRange(last.Memory, 0, middle.Memory * 1.1);
        Assert.InRange(last.Objects, 0, middle.Objects * 1.1);
        Assert.InRange(last.Waits, 0, middle.Waits * 1.5);
        Assert.InRange(last.Save, 0, middle.Save * 1.05);
        Assert.InRange(last.Files, 0, middle.Files);
    }

    private List<Weight> Live(int days, double minutesADay)
    {
        game.Start();
        game.Do("enter", "fill all", "give gem 1e5", "give ads_ticket 999");
        foreach (var package in TableDataManager.dicShopPackageInfo.Values.Where(package => package.DailyShopRewardIdList is [_, ..]))
            UserData.Shop.PurchaseOrder(package.Id, 1, $"order of {package.Id}").Forget();
        return [.. Enumerable.Range(1, days).Select(day => LiveADay(day, minutesADay))];
    }

    private Weight LiveADay(int day, double minutes)
    {
        var checkup = new Checkup(game);
        game.Do("clock +1d", "until goNormalRewardBtn 5");
        Assert.True(TakeAll("MailPopupButton", "Mail Popup/btn"), "The packages brought no mail");
        TakeAll("MissionPopupButton", "Mission Popup/receiveBtn");
        Assert.True(TakeAll("ShopPopupButton", "Shop Popup/GEM", "gem_ads/pruchaseBtn"), "The day's free gems are not back");
        Assert.True(TakeAll("ShopPopupButton", "Shop Popup/ITEM", "gold_ticket_1/goPurchaseBtn", "YesorNo/yesBtn"));
        // Once a week the game is left alone until it sleeps.
        game.Run((day % 7 == 0 ? 6 * minutes : minutes) * 60);
        checkup.GetBackToTheStreet(calmSeconds: 2);
        checkup.AssertTheStreetAnswers();
        checkup.AssertTheRestaurantWorks();
        Assert.Empty(game.Complaints);
        return Weigh(day);
    }

    /// <summary>Opens a screen and goes through its buttons until the last has no more to give; false when it had nothing.</summary>
    private bool TakeAll(string opener, params string[] buttons)
    {
        new Checkup(game).GetBackToTheStreet(calmSeconds: 1);
        game.Do("wheel 1", $"until {opener} 5", $"press {opener}", "wait 0.5");
        var hand = new Hand(game);
        if (!buttons.All(button => hand.PressWhenThere(button, seconds: 1))) return false;
        for (var more = 0; more < 20 && hand.PressWhenThere(buttons[^1], seconds: 1);) more++;
        return true;
    }

    private Weight Weigh(int day)
    {
        var parts = UserData.UserDataConvertToDictionary();
        var weight = new Weight(
            Memory: GC.GetTotalMemory(forceFullCollection: true),
            Objects: Scenes.Roots.Sum(root => root.Below().Count()),
            Waits: Wait.Count,
            Save: parts.Sum(part => part.Value.Length),
            Files: Directory.GetFiles(game.Folder, "*", SearchOption.AllDirectories).Length);
        var largest = parts.OrderByDescending(part => part.Value.Length).Take(8).Select(part => $"{part.Key} {part.Value.Length}");
        output.WriteLine($"day {day}: {weight}; {string.Join(", ", largest)}");
        return weight;
    }

    private sealed record Weight(long Memory, int Objects, int Waits, int Save, int Files);
}
