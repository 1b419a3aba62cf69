namespace LadleLane.Engine;

/// <summary>Timers that run on the frame loop, in unscaled time.</summary>
internal sealed class LoopTime : TimeProvider
{
    private static readonly List<Timer> timers = [];

    public LoopTime() => timers.Clear();

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override DateTimeOffset GetUtcNow() => new(Clocks.UtcNow);

    public override long GetTimestamp() => (long)(Clocks.Unscaled * TimeSpan.TicksPerSecond);

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var timer = new Timer(callback, state);
        timer.Change(dueTime, period);
        timers.Add(timer);
        return timer;
    }

    public static void Tick()
    {
        for (int i = 0, count = timers.Count; i < count; i++) timers[i].RunIfDue();
        timers.RemoveAll(static timer => timer.Over);
    }

    private sealed class Timer(TimerCallback callback, object? state) : ITimer
    {
        private double due = double.PositiveInfinity;
        private double period = double.PositiveInfinity;

        public bool Over { get; private set; }

        public bool Change(TimeSpan dueTime, TimeSpan newPeriod)
        {
            due = dueTime == Timeout.InfiniteTimeSpan ? double.PositiveInfinity : Clocks.Unscaled + dueTime.TotalSeconds;
            period = newPeriod <= TimeSpan.Zero ? double.PositiveInfinity : newPeriod.TotalSeconds;
            return !Over;
        }

        public void RunIfDue()
        {
            if (Over || Clocks.Unscaled < due) return;
            due += period;
            callback(state);
        }

        public void Dispose() => Over = true;

        public ValueTask DisposeAsync()
        {
            Over = true;
            return ValueTask.CompletedTask;
        }
    }
}
