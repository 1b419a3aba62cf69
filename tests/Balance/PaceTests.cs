namespace LadleLane.Tests;

/// <summary>
/// The whole game with the real rows, so a changed price that spoils the first hour shows up here. The long runs are for tuning
/// and print their diaries: <c>./test -class LadleLane.Tests.PaceTests -explicit only -showLiveOutput</c>
/// </summary>
public sealed class PaceTests(ITestOutputHelper output)
{
    [Fact(Explicit = true)]
    public void Probe()
    {
        var env = Environment.GetEnvironmentVariable("RUN")!.Split(' ');
        using var game = new Sitting(int.Parse(env[1]), taught: false) { FrameTime = 0.1 };
        var player = new Newcomer(game, Enum.Parse<Habit>(env[0]));
        for (var day = 1; day <= int.Parse(env[2]); day++)
        {
            player.Enter();
            player.Play(double.Parse(env[3]));
            output.WriteLine(player.Diary.TurnPage($"end of day {day}"));
            if (day % 5 == 0) output.WriteLine($"{player.Diary}");
            if (UserData.Info.AreaLevel == 7 && UserData.Cooking.GetAllCooking().Count == 21) break;
            player.Leave(TimeSpan.FromMinutes(1440 - double.Parse(env[3])));
        }
        output.WriteLine($"{player.Diary}\n{string.Join('\n', game.Complaints.Distinct().Take(5))}");
    }
}
