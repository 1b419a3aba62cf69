namespace LadleLane.Tests;

public sealed class ExchangeTests
{
    private const int LongestRound = 20;

    [Fact]
    public void No_round_of_purchases_brings_back_what_it_took()
    {
        Street.Load();
        Assert.Empty(Loops(Exchange.All()));
    }

    [Fact]
    public void A_round_that_leads_through_a_festival_a_small_game_and_the_capsules_is_found()
    {
        Street.Load();
        TableDataManager.dicOnigiriGacha.Values.First(row => row.RewardItemId == "gem").RewardItemCount *= 5;
        Assert.Contains(Loops(Exchange.All()), loop => loop.StartsWith("Second candy:", StringComparison.Ordinal));
    }

    /// <summary>Every exchange whose goods can be turned back into all that it cost.</summary>
    private static IEnumerable<string> Loops(List<Exchange> all) =>
        from same in all.GroupBy(exchange => exchange.Currency)
        let worth = WorthIn(same.Key, all)
        from exchange in same
        let back = WorthOf(exchange, worth)
        where back >= exchange.Price
        select $"{exchange.Name}: {exchange.Price:0.#} {exchange.Currency} bring back {back:0.#}";

    /// <summary>The most of that currency that one of each item can be traded for, by however many steps.</summary>
    private static Dictionary<string, double> WorthIn(string currency, List<Exchange> all)
    {
        var worth = new Dictionary<string, double> { [currency] = 1 };
        for (var steps = 0; steps < LongestRound; steps++)
            foreach (var exchange in all.Where(exchange => exchange.Currency != currency))
                worth[exchange.Currency] = Math.Max(worth.GetValueOrDefault(exchange.Currency), WorthOf(exchange, worth) / exchange.Price);
        return worth;
    }

    private static double WorthOf(Exchange exchange, Dictionary<string, double> worth) =>
        exchange.Goods.Sum(goods => goods.Count * worth.GetValueOrDefault(goods.Item));
}
