using System.Diagnostics;

namespace LadleLane.Desktop;

/// <param name="Own">Milliseconds of our own work in a frame: rules, screens and sorting, without drawing.</param>
public sealed record FrameFigures(double FramesPerSecond, double Own, double OwnAtWorst, long QuietBytes)
{
    public override string ToString() =>
        $"{FramesPerSecond:F0} frames a second, own time {Own:F2} ms (99th of 100: {OwnAtWorst:F2} ms), {QuietBytes} bytes taken in a quiet frame";
}

/// <summary>Runs frames as fast as they go and tells what they cost.</summary>
public static class FrameMeter
{
    public static FrameFigures Run(GameWindow window, Action step, double seconds = 10)
    {
        var (own, bytes) = (new List<double>(100_000), new List<long>(100_000));
        var begin = Stopwatch.GetTimestamp();
        while (Stopwatch.GetElapsedTime(begin).TotalSeconds < seconds)
        {
            var (taken, start) = (GC.GetAllocatedBytesForCurrentThread(), Stopwatch.GetTimestamp());
            window.PumpEvents();
            step();
            var stepped = Stopwatch.GetElapsedTime(start);
            window.Draw();
            own.Add((stepped + window.OwnTime).TotalMilliseconds);
            bytes.Add(GC.GetAllocatedBytesForCurrentThread() - taken);
        }
        var lasted = Stopwatch.GetElapsedTime(begin).TotalSeconds;
        own.Sort();
        bytes.Sort();
        return new FrameFigures(own.Count / lasted, own[own.Count / 2], own[own.Count * 99 / 100], bytes[bytes.Count / 2]);
    }
}
