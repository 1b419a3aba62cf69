namespace LadleLane.Tests;

/// <summary>Where each currency came from and went to, over one stretch of play.</summary>
internal sealed class Books
{
    public const string Meals = "meals", Tips = "tips", Offline = "offline";

    /// <summary>
    /// Gold as so many times the price of the whole menu when it came. Prices rise so fast that in plain gold only the last minutes count.
    /// </summary>
    public const string Menus = "menus";

    private readonly Dictionary<(string Currency, string Source), double> gains = [], losses = [];

    public static Books Together(IEnumerable<Books> pages)
    {
        var all = new Books();
        foreach (var page in pages)
        {
            foreach (var (key, amount) in page.gains) all.Book(key.Currency, key.Source, amount);
            foreach (var (key, amount) in page.losses) all.Book(key.Currency, key.Source, -amount);
        }
        return all;
    }

    public void Book(string currency, string source, double amount)
    {
        var side = amount > 0 ? gains : losses;
        if (amount != 0) side[(currency, source)] = side.GetValueOrDefault((currency, source)) + Math.Abs(amount);
    }

    public double Gained(string currency) => Of(gains, currency).Sum(entry => entry.Amount);

    public double Spent(string currency) => Of(losses, currency).Sum(entry => entry.Amount);

    /// <summary>Each source's part of all the gold, the largest first.</summary>
    public List<(string Source, double Share)> GoldShares() =>
        [.. Of(gains, Menus).Select(entry => (entry.Source, entry.Amount / Gained(Menus)))];

    public double GoldShare(params string[] sources) =>
        GoldShares().Where(entry => sources.Contains(entry.Source)).Sum(entry => entry.Share);

    public static string SourceOf(LogData reason) => (reason.category, reason.subCategory) switch
    {
        ("CUSTOMER", "CUSTOMER_TIP") => Tips,
        ("CUSTOMER", _) => Meals,
        ("ADS", "THIEF_MOLE_GIFT") => "thief_mole",
        ("ADS", _) => "films",
        ("SHOP", "SHOP_GOLD_TICKET" or "SHOP_RECIPE_TICKET") => "tickets",
        var (category, _) => category.ToLowerInvariant(),
    };

    public override string ToString() =>
        string.Join('\n', gains.Keys.Select(key => key.Currency).Distinct().Except([Menus]).Order().Select(Line));

    private string Line(string currency) => currency == "gold"
        ? $"    gold {Gained(currency):0.0e0} or {Gained(Menus):0} menus: "
            + string.Join(", ", GoldShares().Select(entry => $"{entry.Source} {entry.Share * 100:0}%"))
        : $"    {currency}: {List(gains, currency)}; spent: {List(losses, currency)}";

    private static string List(Dictionary<(string, string), double> side, string currency) =>
        string.Join(", ", Of(side, currency).Select(entry => $"{entry.Source} {entry.Amount:0}"));

    private static IEnumerable<(string Source, double Amount)> Of(
        Dictionary<(string Currency, string Source), double> side, string currency) =>
        from entry in side
        where entry.Key.Currency == currency
        orderby entry.Value descending
        select (entry.Key.Source, entry.Value);
}
