using System.Diagnostics;

namespace LadleLane.Desktop;

/// <summary>The game as players see it.</summary>
public sealed class WindowedRun : Run
{
    /// <summary>While a script hurries, one frame in so many is drawn.</summary>
    private const int Glimpse = 120;

    private readonly Stopwatch watch = Stopwatch.StartNew();
    private readonly GameWindow? window;
    private readonly SoundCard? card;
    private TimeSpan shift, last;

    public WindowedRun(StartOptions options) : base(options)
    {
        if (options.Clock is { } clock) shift = clock - DateTime.UtcNow;
        Clocks.WorkTime = () => watch.Elapsed;
        window = GameWindow.Open(options.Size, GameInfo.Title);
        if (window is null) return;
        window.WantsClose += () => IsOver = true;
        card = SoundCard.Open();
    }

    /// <summary>While frames are being measured, they come as fast as they can.</summary>
    internal FrameMeter? Meter { get; set; }

    protected override DateTime Now => DateTime.UtcNow + shift;

    public override int Play()
    {
        const string help = "On a machine without a screen, run the game under Xvfb (xvfb-run ./play) or add --headless.";
        return window is null ? Fail(help) : base.Play();
    }

    public override void SavePicture(string path) => window!.SavePicture(path);

    public override void MoveClock(TimeSpan by) => shift += by;

    protected override void Frame()
    {
        Meter?.Begin();
        window!.PumpEvents();
        var skips = Hurries && !OffThread.IsBusy;
        GameLoop.Step(Passed(skips).TotalSeconds, Now);
        card?.Feed();
        if (skips && Clocks.Frame % Glimpse != 0) return;
        window.Draw();
        if (Meter is not null) Meter.End(window.DrawingTime);
        else if (!skips) window.WaitForNextFrame();
    }

    protected override void Close()
    {
        card?.Close();
        window!.Close();
    }

    /// <summary>A skipped frame counts as a whole one however short it was, for the wall clock too.</summary>
    private TimeSpan Passed(bool skips)
    {
        var passed = watch.Elapsed - last;
        last += passed;
        if (!skips || passed >= VirtualFrame) return passed;
        shift += VirtualFrame - passed;
        return VirtualFrame;
    }
}
