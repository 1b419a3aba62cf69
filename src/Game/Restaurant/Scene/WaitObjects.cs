namespace LadleLane.Game;

/// <summary>Waits a while of game time, or less when the condition comes true first.</summary>
public sealed class WaitForSecondsWith(float delay, Func<bool>? stopCondition)
{
    private readonly double endTime = Clocks.Game + delay;

    public bool keepWaiting => stopCondition?.Invoke() != true && endTime > Clocks.Game;
}

/// <summary>Waits for a condition, but not for ever.</summary>
public sealed class WaitUntilWithTimeout(Func<bool>? predicate, float timeout)
{
    private readonly double endTime = Clocks.Game + timeout;

    public bool keepWaiting => predicate?.Invoke() != true && endTime > Clocks.Game;
}
