using System.Diagnostics;
using static SDL.SDL3;

namespace LadleLane.Desktop;

/// <summary>Keeps the frames evenly apart, since not every screen makes us wait for it.</summary>
internal sealed class FramePacer
{
    private long due, last;

    /// <summary>Seconds from the frame before to this one.</summary>
    public double SinceLast { get; private set; }

    public void Wait()
    {
        var frame = Stopwatch.Frequency / Math.Clamp(Clocks.FrameRate, 1, 240);
        var now = Stopwatch.GetTimestamp();
        if (now < due) SDL_DelayNS((ulong)Stopwatch.GetElapsedTime(now, due).TotalNanoseconds);
        else if (now - due > frame) due = now;
        due += frame;
        now = Stopwatch.GetTimestamp();
        (SinceLast, last) = (Stopwatch.GetElapsedTime(last, now).TotalSeconds, now);
    }
}
