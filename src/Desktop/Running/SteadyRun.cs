namespace LadleLane.Desktop;

/// <summary>In a window, but in the time of a run without one: the same script, seed, clock and data give the same pictures.</summary>
public sealed class SteadyRun : HeadlessRun
{
    /// <summary>One frame in so many is drawn, since nobody watches.</summary>
    private const int Glimpse = 60;

    private readonly GameWindow? window;

    public SteadyRun(StartOptions options) : base(options)
    {
        Stage.IsSeen = true;
        window = GameWindow.Open(options, GameInfo.Title);
    }

    public override Hand Hand => window!.Hand;

    public override int Play() => window is null ? 1 : base.Play();

    public override void Resize(int width, int height) => window!.SetSize(width, height);

    public override void SavePicture(string path) => window!.SavePicture(path);

    protected override void Frame()
    {
        window!.PumpEvents();
        base.Frame();
        if (Clocks.Frame % Glimpse == 0) window.Draw();
    }

    protected override void SaveFrame(string path) => window!.SaveFrame(path);

    protected override void Close() => window?.Close();
}
