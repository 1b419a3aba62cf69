using System.Diagnostics;

namespace LadleLane.Desktop;

/// <summary>The game as players see it.</summary>
public sealed class WindowedRun : Run
{
    private readonly Stopwatch watch = Stopwatch.StartNew();
    private readonly GameWindow? window;
    private readonly SoundCard? card;
    private TimeSpan shift, last;

    public WindowedRun(StartOptions options) : base(options)
    {
        if (options.Clock is { } clock) shift = clock - DateTime.UtcNow;
        Clocks.WorkTime = () => watch.Elapsed;
        window = GameWindow.Open(options.Size.Width, options.Size.Height, GameInfo.Title);
        if (window is null) return;
        window.WantsClose += () => IsOver = true;
        card = SoundCard.Open();
    }

    protected override DateTime Now => DateTime.UtcNow + shift;

    public override int Play()
    {
        const string help = "No window can be opened here. On a machine without a screen, run it under Xvfb or add --headless.";
        return window is null ? Fail(help) : base.Play();
    }

    public override void SavePicture(string path) => window!.SavePicture(path);

    public override void MoveClock(TimeSpan by) => shift += by;

    protected override void Frame()
    {
        window!.PumpEvents();
        var elapsed = watch.Elapsed;
        GameLoop.Step((elapsed - last).TotalSeconds, Now);
        last = elapsed;
        card?.Feed();
        window.Draw();
        window.WaitForNextFrame();
    }

    protected override void Close()
    {
        card?.Close();
        window!.Close();
    }
}
