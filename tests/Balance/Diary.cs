namespace LadleLane.Tests;

/// <summary>What happened to a player when, in minutes of play: what to read when the pace is to be tuned.</summary>
internal sealed class Diary
{
    private readonly Queue<(double Minute, double Gold)> income = new();
    private readonly List<(string What, double Minute)> news = [];
    private readonly List<string> lines = [];
    private double lastAffordable;
    private int meals;

    public double Minute { get; private set; }

    /// <summary>The most seconds in a row in which no level of a dish and nothing new could be paid.</summary>
    public double LongestWait { get; private set; }

    /// <summary>The most minutes between two new things.</summary>
    public double LongestLull => news.Zip(news.Skip(1), (one, next) => next.Minute - one.Minute).DefaultIfEmpty().Max();

    /// <summary>Gold a minute, over the last two.</summary>
    public double Income => income.Sum(meal => meal.Gold) / 2;

    /// <summary>When something whose name begins so was first had; never is infinity.</summary>
    public double First(string what) =>
        news.Where(entry => $"{entry.What} ".StartsWith($"{what} ", StringComparison.Ordinal))
            .Select(entry => entry.Minute).DefaultIfEmpty(double.PositiveInfinity).First();

    /// <summary>Each start of the game forgets its listeners.</summary>
    public void Listen() => RewardTransactor.OnCurrencyAdd += (id, count) =>
    {
        if (id != "gold" || count <= 0) return;
        income.Enqueue((Minute, count));
        if (++meals is 1 or 10) Note($"meal {meals}");
    };

    public void Pass(double seconds, bool canPaySomething)
    {
        Minute += seconds / 60;
        while (income.TryPeek(out var oldest) && oldest.Minute < Minute - 2) income.Dequeue();
        LongestWait = Math.Max(LongestWait, (Minute - lastAffordable) * 60);
        if (canPaySomething) lastAffordable = Minute;
    }

    public void Note(string what)
    {
        news.Add((what, Minute));
        Remark(what);
    }

    public void Remark(string what) => lines.Add(
        $"{Minute,6:0.0} min  {what,-26} {TextUtil.ToCurrencyString(Income),8} and {income.Count / 2,2} meals a minute  "
            + $"{UserData.Info.CatPoint,3} points  "
        + $"levels {string.Join(' ', UserData.Cooking.GetAllCooking().Select(station => station.level))}");

    public override string ToString() =>
        $"{string.Join('\n', lines)}\nnothing to pay for {LongestWait:0} s at most, nothing new for {LongestLull:0.0} min at most";
}
