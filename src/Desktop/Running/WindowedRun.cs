using System.Diagnostics;

namespace LadleLane.Desktop;

/// <summary>The game as players see it.</summary>
public sealed class WindowedRun : Run
{
    private readonly Stopwatch watch = Stopwatch.StartNew();
    private readonly SoundCard? card;
    private TimeSpan shift, last;

    public WindowedRun(StartOptions options) : base(options)
    {
        if (options.Clock is { } clock) shift = clock - DateTime.UtcNow;
        Clocks.WorkTime = () => watch.Elapsed;
        Window = GameWindow.Open(options.Size.Width, options.Size.Height, GameInfo.Title);
        if (Window is null) return;
        Window.WantsClose += () => IsOver = true;
        card = SoundCard.Open();
    }

    internal GameWindow? Window { get; }

    /// <summary>While it counts, frames come as fast as they can.</summary>
    internal FrameMeter? Meter { get; set; }

    protected override DateTime Now => DateTime.UtcNow + shift;

    public override int Play()
    {
        const string help = "No window can be opened here. On a machine without a screen, run it under Xvfb or add --headless.";
        return Window is null ? Fail(help) : base.Play();
    }

    public override void SavePicture(string path) => Window!.SavePicture(path);

    public override void MoveClock(TimeSpan by) => shift += by;

    protected override void Frame()
    {
        Meter?.Begin();
        Window!.PumpEvents();
        var elapsed = watch.Elapsed;
        GameLoop.Step((elapsed - last).TotalSeconds, Now);
        last = elapsed;
        card?.Feed();
        Window.Draw();
        if (Meter is null) Window.WaitForNextFrame();
        else Meter.End();
    }

    protected override void Close()
    {
        card?.Close();
        Window!.Close();
    }
}
