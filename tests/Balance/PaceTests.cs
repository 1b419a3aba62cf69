namespace LadleLane.Tests;

/// <summary>
/// The whole game with the real rows, so a changed price that spoils the first hour shows up here. The long runs are for tuning
/// and print their diaries: <c>./test -class LadleLane.Tests.PaceTests -explicit only -showLiveOutput</c>
/// </summary>
public sealed class PaceTests(ITestOutputHelper output)
{
    private const double FrameTime = 0.1;

    private static readonly string[] currencies = ["gem", "cat_leaf", "recipe_point", "fish", "riceball_coin"];

    public static MatrixTheoryData<Habit, int> Players => new([Habit.Keen, Habit.Modest], [1, 2, 3]);

    /// <summary>In frames of the usual length: every hand-over between the cats takes one or two.</summary>
    [Fact]
    public void The_first_coin_comes_within_half_a_minute_of_the_first_table()
    {
        using var game = new Sitting(seed: 1, taught: false);
        var player = new Newcomer(game, Habit.Modest);
        player.Enter();
        player.Play(minutes: 2, until: () => double.IsFinite(player.Diary.First("meal 1")));

        var seconds = (player.Diary.First("meal 1") - player.Diary.First("table 1")) * 60;
        output.WriteLine($"first coin after {seconds:0.0} s");
        Assert.InRange(seconds, 0, 30);
    }

    /// <summary>Gold buys no gems, so a loop would have to lead through the dealer or a festival's candy.</summary>
    [Fact]
    public void No_round_of_purchases_brings_back_the_gems_it_took()
    {
        Street.Load();
        var dealt = TableDataManager.dicDealerInfo.Values.Where(row => row.BuyType == (int)DealerBuyType.GEM);
        Assert.DoesNotContain(dealt, row => row.ItemId is "gem" or Festival.Candy);
        foreach (var festival in Festival.All)
        {
            var gemsForACandy = (double)festival.CandyGemCost / festival.CandyGemGetAmount;
            Assert.DoesNotContain(festival.Goods, good => good.RewardItemId is "gem" or Festival.Candy
                && good.RewardItemAmount * InGems(good.RewardItemId) >= good.CostItemAmount * InGems(good.CostItemId));

            double InGems(string? itemId) => itemId == Festival.Candy ? gemsForACandy : 1;
        }
    }

    [Fact]
    public void A_newcomer_always_has_something_to_look_forward_to() => The_first_hour_holds_for_every_habit(Habit.Keen, seed: 1);

    [Theory(Explicit = true)]
    [MemberData(nameof(Players))]
    public void The_first_hour_holds_for_every_habit(Habit habit, int seed)
    {
        using var game = NewGame(seed);
        var diary = Sit(new Newcomer(game, habit), minutes: 60, day: 1);

        output.WriteLine($"{diary}");
        Assert.Empty(game.Complaints);
        Assert.True(diary.First("staff") < 10 && diary.First("guest") < 10);
        Assert.InRange(diary.First("area 2"), 10, 60);
        Assert.InRange(diary.LongestWait, 0, 120);
        AssertTheRestaurantMatters(diary.Pages[0]);
    }

    [Theory(Explicit = true)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Half_an_hour_a_day_opens_the_last_area_after_four_to_six_weeks(int seed)
    {
        using var game = NewGame(seed);
        var player = new Newcomer(game, Habit.Keen);
        var news = new List<int>();
        while (double.IsInfinity(player.Diary.First("area 7")) && news.Count <= 42)
            news.Add(Sit(player, minutes: 30, day: news.Count + 1).NewsCount);

        output.WriteLine($"{player.Diary}");
        Assert.Empty(game.Complaints);
        Assert.InRange(news.Count, 28, 42);
        Assert.Equal(7, news.Take(7).Distinct().Count());
        foreach (var week in player.Diary.Pages.Chunk(7).Where(days => days.Length == 7).Select(Books.Together))
        {
            output.WriteLine($"a week\n{week}");
            AssertTheRestaurantMatters(week);
            Assert.All(currencies, currency => Assert.True(week.Gained(currency) > 0 && week.Spent(currency) > 0, currency));
        }
    }

    [Theory(Explicit = true)]
    [MemberData(nameof(Players))]
    public void Ten_minutes_a_day_bring_something_new_each_day(Habit habit, int seed)
    {
        using var game = NewGame(seed);
        var player = new Newcomer(game, habit);
        var news = Enumerable.Range(1, 10).Select(day => Sit(player, minutes: 10, day).NewsCount).ToList();
        Assert.Equal(news.Distinct(), news);
    }

    private static Sitting NewGame(int seed) => new(seed, taught: false) { FrameTime = FrameTime };

    /// <summary>Meals, tips and the hours away are its own income; no other single source may bring more.</summary>
    private static void AssertTheRestaurantMatters(Books books)
    {
        var shares = books.GoldShares().ToLookup(entry => entry.Source is Books.Meals or "tips" or "offline");
        Assert.All(shares[false], other => Assert.True(other.Share < shares[true].Sum(own => own.Share), other.Source));
    }

    private Diary Sit(Newcomer player, double minutes, int day)
    {
        player.Enter();
        player.Play(minutes);
        output.WriteLine(player.Diary.TurnPage($"end of day {day}"));
        player.Leave(TimeSpan.FromDays(1) - TimeSpan.FromMinutes(minutes));
        return player.Diary;
    }
}
