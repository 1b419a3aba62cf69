namespace LadleLane.Tests;

/// <summary>What happened to a player when, in minutes of play: what to read when the pace is to be tuned.</summary>
internal sealed class Diary(Sitting game)
{
    private const double RecentMinutes = 3;

    private readonly Queue<(double Minute, double Gold)> meals = new();
    private readonly List<(string What, double Minute)> news = [];
    private readonly List<string> lines = [];
    private readonly HashSet<string> known = [];
    private readonly SortedDictionary<string, (int Done, int Tried)> chores = [];
    private double lastAffordable;
    private int mealsEver;

    public double Minute => game.Played / 60;

    /// <summary>The books of each finished stretch of play, and last those of the present one.</summary>
    public List<Books> Pages { get; } = [new()];

    /// <summary>The most seconds in a row in which nothing could be paid: no level of a dish and nothing new.</summary>
    public double LongestWait { get; private set; }

    /// <summary>The most minutes between two new things.</summary>
    public double LongestLull => news.Zip(news.Skip(1), (one, next) => next.Minute - one.Minute).DefaultIfEmpty().Max();

    /// <summary>What the guests have paid lately, in gold a minute.</summary>
    public double Income => meals.Sum(meal => meal.Gold) / RecentMinutes;

    public int NewsCount => news.Count;

    /// <summary>How many achievements were claimed.</summary>
    public int Feats { get; private set; }

    /// <summary>What comes by chance, as a present or from research, and so has no moment of its own in which it is bought.</summary>
    private static IEnumerable<string> Belongings =>
        UserData.Equipment.GetAllEquipment().Where(outfit => outfit.upgradeLevel > 0).Select(outfit => outfit.itemId)
            .Concat(UserData.Skin.GetAllSkinId().Select(look => $"look {look}"))
            .Concat(FishingUtil.GetFishList().Select(fish => $"fish {fish.FishId}"));

    /// <summary>When something whose name begins so was first had; never is infinity.</summary>
    public double First(string what) =>
        news.Where(entry => $"{entry.What} ".StartsWith($"{what} ", StringComparison.Ordinal))
            .Select(entry => entry.Minute).DefaultIfEmpty(double.PositiveInfinity).First();

    /// <summary>Each start of the game forgets its listeners.</summary>
    public void Listen()
    {
        RewardTransactor.OnCurrencyBooked += (goods, reason) => Book(goods.ItemId, Books.SourceOf(reason), goods.ItemCount);
        TutorialProcessor.OnEndTutorial += id => NoteOnce($"lesson {id}");
        UserData.Table.OnNewTableDelegate += id => NoteOnce($"table {id}");
        UserData.Achieve.OnClaimedMissionData += _ => Feats++;
    }

    public void Book(string currency, string source, double amount)
    {
        Pages[^1].Book(currency, source, amount);
        if (currency != "gold") return;
        if (amount < 0) Glance(canPaySomething: true);
        else if (Visits.Income > 0) Pages[^1].Book(Books.Menus, source, amount / Visits.Income);
        if (amount <= 0 || source != Books.Meals) return;
        meals.Enqueue((Minute, amount));
        if (++mealsEver is 1 or 10) Note($"meal {mealsEver}");
    }

    public void Glance(bool canPaySomething)
    {
        while (meals.TryPeek(out var oldest) && oldest.Minute < Minute - RecentMinutes) meals.Dequeue();
        LongestWait = Math.Max(LongestWait, (Minute - lastAffordable) * 60);
        if (canPaySomething) lastAffordable = Minute;
        foreach (var thing in Belongings) NoteOnce(thing);
    }

    /// <summary>A small game or the day's presents: that was no waiting.</summary>
    public void WasBusy() => lastAffordable = Minute;

    public void Count(string chore, bool isDone)
    {
        var (done, tried) = chores.GetValueOrDefault(chore);
        chores[chore] = (done + (isDone ? 1 : 0), tried + 1);
    }

    public void Note(string what)
    {
        news.Add((what, Minute));
        lines.Add(Line(what));
    }

    public void NoteOnce(string what)
    {
        if (known.Add(what)) Note(what);
    }

    /// <summary>Ends a stretch of play with its books, and gives back what was written since the last one.</summary>
    public string TurnPage(string title)
    {
        var levels = string.Join(' ', UserData.Cooking.GetAllCooking().Select(station => station.level));
        var page = string.Join('\n', [.. lines, $"{Line(title)}  levels {levels}  guide {UserData.Info.GuidMissionIdx}", Pages[^1]]);
        lines.Clear();
        Pages.Add(new Books());
        return page;
    }

    public override string ToString() => $"nothing to pay for {LongestWait:0} s at most, nothing new for {LongestLull:0.0} min at most\n"
        + $"done of tried: {string.Join(", ", chores.Select(chore => $"{chore.Key} {chore.Value.Done}/{chore.Value.Tried}"))}";

    private string Line(string what) =>
        $"{Minute,6:0.00} min  {what,-24} {Income,8:0.0e0} from {meals.Count / RecentMinutes,2:0} meals a minute  "
            + $"menu {Visits.Income,7:0.0e0}  {UserData.Info.CatPoint,3} fame";
}
