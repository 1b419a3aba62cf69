using System.Diagnostics;

namespace LadleLane.Desktop;

/// <summary>Notes what each frame costs, from the frame in which it is made. Times are milliseconds.</summary>
internal sealed class FrameMeter
{
    private const int Capacity = 4096;

    private readonly List<double> own = new(Capacity);
    private readonly List<long> bytes = new(Capacity);
    private readonly long begun = Stopwatch.GetTimestamp();
    private readonly TimeSpan workedBefore = Environment.CpuUsage.TotalTime;
    private long frame, taken;

    public FrameMeter() => Begin();

    public int Frames => own.Count;

    public double FramesASecond => own.Count / Stopwatch.GetElapsedTime(begun).TotalSeconds;

    /// <summary>Of a frame, with the threads that draw it. Other programs on the machine change it less than the rest.</summary>
    public double ProcessorTime => (Environment.CpuUsage.TotalTime - workedBefore).TotalMilliseconds / own.Count;

    public double AllOwnTime => own.Sum();

    public long UsualBytes => bytes.Order().ElementAt(bytes.Count / 2);

    /// <summary>What this share of the frames stays under.</summary>
    public double OwnTime(double share) => own.Order().ElementAt((int)(own.Count * share));

    public void Begin()
    {
        frame = Stopwatch.GetTimestamp();
        taken = GC.GetAllocatedBytesForCurrentThread();
    }

    /// <param name="drawing">The part of the frame that was not ours but OpenGL's.</param>
    public void End(TimeSpan drawing)
    {
        own.Add((Stopwatch.GetElapsedTime(frame) - drawing).TotalMilliseconds);
        bytes.Add(GC.GetAllocatedBytesForCurrentThread() - taken);
    }
}
