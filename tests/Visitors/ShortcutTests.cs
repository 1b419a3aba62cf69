using System.Reflection;

namespace LadleLane.Tests;

public sealed class ShortcutTests : IDisposable
{
    private const BindingFlags All = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static | BindingFlags.Instance;

    private readonly Lane lane = new();

    public void Dispose() => lane.Dispose();

    [Fact]
    public void Nobody_calls_a_strip_that_is_gone()
    {
        Lane.Open();
        Street.Run(2);
        Assert.Equal(13, CallsOfTheStrip());
        Screens.FindByName("ShortCutBtn")!.Destroy();
        Assert.Equal(0, CallsOfTheStrip());
    }

    private static int CallsOfTheStrip()
    {
        object[] records = [UserData.Tutorial, UserData.Info, UserData.Dealer, DealerCatController.Instance!];
        Type[] utilities = [typeof(TutorialProcessor), typeof(AnimalFriendUtil), typeof(RiceBallMinigameUtil), typeof(RamemMiniGameUtil)];
        return records.Sum(record => Calls(record.GetType(), record)) + utilities.Sum(utility => Calls(utility, null));
    }

    private static int Calls(Type type, object? source) => type.GetFields(All)
        .Where(field => (field.IsStatic || source is not null) && field.FieldType.IsSubclassOf(typeof(Delegate)))
        .SelectMany(field => ((Delegate?)field.GetValue(source))?.GetInvocationList() ?? [])
        .Count(call => call.Target is ShortCutBtn);
}
