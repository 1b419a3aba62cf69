namespace LadleLane.Tests;

/// <summary>
/// The real street with the real rows, so a changed price that spoils the first hour shows up here. The long runs are for tuning
/// and print their diaries: <c>./test -class LadleLane.Tests.PaceTests -explicit only -showLiveOutput</c>
/// </summary>
public sealed class PaceTests(ITestOutputHelper output) : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory();

    public static MatrixTheoryData<Habit, int> Players => new([Habit.Hasty, Habit.Thrifty], [1, 2, 3]);

    public void Dispose() => folder.Delete(true);

    [Theory]
    [InlineData(Habit.Hasty)]
    [InlineData(Habit.Thrifty)]
    public void A_newcomer_always_has_something_to_look_forward_to(Habit habit)
    {
        var diary = Play(habit, seed: 1, minutes: 60, until: "area 2");
        output.WriteLine($"{habit}\n{diary}");
        Assert.True(diary.First("station 1") < 1 && diary.First("table 1") < 1);
        Assert.True(diary.First("meal 10") < 10 && diary.First("staff") < 10 && diary.First("guest") < 10);
        Assert.True(diary.First("area 2") < 60);
        Assert.True(diary.LongestWait < 90 && diary.LongestLull < 10);
    }

    /// <summary>Without films, gifts and games. Whoever takes those along gets there sooner.</summary>
    [Theory(Explicit = true)]
    [InlineData(Habit.Hasty)]
    [InlineData(Habit.Thrifty)]
    public void Half_an_hour_a_day_opens_the_last_area_after_four_to_six_weeks(Habit habit)
    {
        var player = new Newcomer(habit);
        for (var day = 1; day <= 45 && double.IsInfinity(player.Diary.First("area 7")); day++)
        {
            Street.Load(folder.FullName, day: day);
            player.Enter();
            player.Play(minutes: 30);
            player.Diary.Remark($"end of day {day}");
            UserData.SaveAll().WaitFor();
        }
        output.WriteLine($"{habit}\n{player.Diary}");
        Assert.InRange(player.Diary.First("area 7") / 30, 28, 42);
    }

    [Theory(Explicit = true)]
    [MemberData(nameof(Players))]
    public void Ten_minutes_a_day_bring_something_new_each_day(Habit habit, int seed)
    {
        var player = new Newcomer(habit);
        var owned = new List<int>();
        for (var day = 1; day <= 10; day++)
        {
            Street.Load(folder.FullName, seed, day);
            player.Enter();
            player.Play(minutes: 10);
            owned.Add(UserData.Cooking.GetAllCooking().Count + TableUtil.GetUserTableCount() + Enum.GetValues<CatCategory>()
                .Sum(role => UserData.Cat.GetCatWithType(role).Count));
            UserData.SaveAll().WaitFor();
        }
        output.WriteLine($"{habit}, seed {seed}, owns day by day {string.Join(' ', owned)}\n{player.Diary}");
        Assert.Equal(owned.Distinct(), owned);
    }

    private static Diary Play(Habit habit, int seed, double minutes, string until = "")
    {
        Street.Load(seed: seed);
        var player = new Newcomer(habit);
        player.Enter();
        player.Play(minutes, until);
        return player.Diary;
    }
}
