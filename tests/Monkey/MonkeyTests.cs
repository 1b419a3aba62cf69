namespace LadleLane.Tests;

/// <summary>
/// Whatever a player presses, and whenever, the game must come out of it whole. To hunt for faults with many seeds:
/// <c>MONKEY_SEEDS=100-200 ./test -class LadleLane.Tests.MonkeyTests</c>
/// </summary>
public sealed class MonkeyTests
{
    private const int Bouts = 4, DeedsInABout = 70, VisitsInABout = 4, DeedsInAVisit = 10;

    private static readonly string[] screens = [.. ScreenList.All.Select(screen => screen.Name).Order(StringComparer.Ordinal)];

    /// <summary>No finger finds these without a server, so they may miss it.</summary>
    private static readonly string[] online = [FriendsInfoPopup.popupName, OptionAccountLinkPopup.popupName];

    public static TheoryData<int> Seeds
    {
        get
        {
            var ends = (Environment.GetEnvironmentVariable("MONKEY_SEEDS") ?? "1-2").Split('-').Select(int.Parse).ToArray();
            return [.. Enumerable.Range(ends[0], ends[^1] - ends[0] + 1)];
        }
    }

    /// <summary>Of four seeds one begins with nothing, two with a full first area and one with all that can be owned.</summary>
    [Theory]
    [MemberData(nameof(Seeds))]
    public void The_game_comes_out_of_any_mishandling_whole(int seed) => Watch(seed, (game, monkey) =>
    {
        var isFull = seed % 4 != 1;
        if (isFull) game.Do("enter", seed % 4 == 0 ? "fill all" : "fill");
        for (var bout = 1; bout <= Bouts; bout++)
        {
            for (var visit = 0; isFull && visit < VisitsInABout; visit++) Visit(game, monkey, monkey.OneOf(screens), DeedsInAVisit);
            Bout(game, monkey, ending: (seed / 4 + bout) % 4);
        }
    });

    [Fact]
    public void Every_screen_and_small_game_can_be_mishandled_and_left() => Watch(seed: 1, (game, monkey) =>
    {
        game.Do("enter", "fill");
        foreach (var screen in screens) Visit(game, monkey, screen, deeds: 3);
        Examine(game, monkey);
    });

    private static void Watch(int seed, Action<Sitting, Monkey> play)
    {
        using var game = new Sitting(seed);
        var monkey = new Monkey(game, seed);
        try
        {
            game.Start();
            play(game, monkey);
        }
        catch (Exception failed)
        {
            Assert.Fail($"{failed}\n{string.Join('\n', game.Complaints.Take(3))}\nafter\n{string.Join('\n', monkey.Deeds.TakeLast(130))}");
        }
    }

    private static void Visit(Sitting game, Monkey monkey, string screen, int deeds)
    {
        var checkup = new Checkup(game);
        checkup.GetBackToTheStreet(calmSeconds: 1);
        monkey.Visit(screen);
        game.Run(0.4);
        monkey.Play(deeds);
        checkup.GetBackToTheStreet(calmSeconds: 1);
        if (online.Contains(screen)) game.Complaints.RemoveAll(line => line.Contains("A server's address"));
        Assert.Empty(game.Complaints);
    }

    private static void Bout(Sitting game, Monkey monkey, int ending)
    {
        monkey.Play(DeedsInABout);
        if (game.WantsToQuit || ending == 0)
        {
            monkey.Note("start again");
            game.StartAgain();
            monkey.Play(DeedsInABout / 3);
        }
        Examine(game, monkey);
        if (ending == 2) new Checkup(game).AssertARestartKeepsEverything();
    }

    private static void Examine(Sitting game, Monkey monkey)
    {
        monkey.Note("calm down");
        var checkup = new Checkup(game);
        checkup.GetBackToTheStreet(calmSeconds: 5);
        checkup.AssertTheStreetAnswers();
        checkup.AssertTheRestaurantWorks();
        Assert.Empty(game.Complaints);
    }
}
