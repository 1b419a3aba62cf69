namespace LadleLane.Tests;

public sealed class ShortcutTests : IDisposable
{
    private readonly Lane lane = new();

    public void Dispose() => lane.Dispose();

    [Fact]
    public void Nobody_calls_a_strip_that_is_gone()
    {
        Lane.Open();
        Street.Run(2);
        Assert.Equal(1, CallsOfTheStrip());
        Screens.FindByName("ShortCutBtn")!.Destroy();
        Assert.Equal(0, CallsOfTheStrip());
    }

    private static int CallsOfTheStrip() => TimeUtil.OnOneSecondAction!.GetInvocationList().Count(call => call.Target is ShortCutBtn);
}
