using System.Diagnostics;

namespace LadleLane.Desktop;

/// <summary>Notes what each frame costs.</summary>
internal sealed class FrameMeter(GameWindow window)
{
    private const int Room = 100_000;

    private readonly List<double> own = new(Room);
    private readonly List<long> bytes = new(Room);
    private readonly long begun = Stopwatch.GetTimestamp();
    private long frame, taken;

    public void Begin() => (frame, taken) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());

    public void End()
    {
        own.Add((Stopwatch.GetElapsedTime(frame) - window.DrawingTime).TotalMilliseconds);
        bytes.Add(GC.GetAllocatedBytesForCurrentThread() - taken);
    }

    public void Report()
    {
        Bench.Tell("frames a second", own.Count / Stopwatch.GetElapsedTime(begun).TotalSeconds, "");
        own.Sort();
        bytes.Sort();
        Bench.Tell("our own time in a frame, median", own[own.Count / 2], "ms");
        Bench.Tell("our own time in a frame, 99th of 100", own[own.Count * 99 / 100], "ms");
        Bench.Tell("allocated in a quiet frame", bytes[bytes.Count / 2], "bytes");
    }
}
