namespace LadleLane.Tests;

public class BuffControllerTests
{
    private readonly Dictionary<string, float> training = new() { ["chef_cook_speed"] = 5 };
    private readonly List<string> told = [];

    public BuffControllerTests()
    {
        GameLoop.Start(DateTime.UnixEpoch, 1);
        GameStart.ResetAll();
        AbilitySource.All =
        [
            Source("training", training),
            new("broken", () => throw new InvalidOperationException("no table"), (sum, _) =>
            {
                sum["chef_cook_speed"] = 100;
                throw new InvalidOperationException("half a table");
            }),
            new("given up", () => [], (_, _) => throw new OperationCanceledException()),
            Source("looks", new() { ["chef_cook_speed"] = 2.5f, ["customer_tip"] = 3 }),
        ];
        BuffController.OnChangedAbility += told.Add;
        BuffController.OnChangedAbility += _ => throw new InvalidOperationException("a screen that is gone");
        Scenes.Open(new SceneObject("Main")).AddBehaviour<BuffController>().Init();
    }

    [Fact]
    public void Totals_add_up_over_all_sources_and_a_broken_one_stops_nobody()
    {
        Assert.True(BuffController.Initialized);
        Assert.Equal(7.5f, BuffController.GetTotalAbilityValue("chef_cook_speed"));
        Assert.Equal(1, BuffController.GetTotalAbilityValue("offline_earning", 1));
        Assert.Equal(["chef_cook_speed", "customer_tip"], told);
    }

    [Fact]
    public void Every_five_seconds_only_what_really_changed_is_told()
    {
        told.Clear();
        training["chef_cook_speed"] = 5.005f;
        Run(6);
        Assert.Empty(told);
        Assert.Equal(7.5f, BuffController.GetTotalAbilityValue("chef_cook_speed"));
        training.Remove("chef_cook_speed");
        training["all_earnings"] = 1;
        Run(6);
        Assert.Equal(["all_earnings", "chef_cook_speed"], told.Order());
        Assert.Equal(2.5f, BuffController.GetTotalAbilityValue("chef_cook_speed"));
    }

    [Fact]
    public void Of_two_passes_asked_for_at_once_the_older_leaves_the_table_alone()
    {
        var passes = 0;
        AbilitySource.All =
        [
            new("slow", () => [], async (sum, _) =>
            {
                var pass = sum["all_earnings"] = ++passes;
                await Wait.Unscaled(pass == 1 ? 2 : 1);
            }),
        ];
        BuffController.Instance!.BuffRefreshImmediately();
        BuffController.Instance.BuffRefreshImmediately();
        Run(3);
        Assert.Equal((2f, 0f), (BuffController.GetTotalAbilityValue("all_earnings"), BuffController.GetTotalAbilityValue("customer_tip")));
    }

    private static AbilitySource Source(string name, Dictionary<string, float> values) => new(name, () => values.Keys, (sum, _) =>
    {
        foreach (var (id, value) in values) sum.TryAddExFloat(id, value);
        return Task.CompletedTask;
    });

    private static void Run(double seconds)
    {
        for (var left = seconds; left > 0; left -= 0.1) GameLoop.Step(0.1, Clocks.UtcNow.AddSeconds(0.1));
    }
}
