namespace LadleLane.Desktop;

/// <summary>No window and no waiting: the same script, seed, clock and data give the same run.</summary>
public class HeadlessRun : Run
{
    private DateTime now;

    public HeadlessRun(StartOptions options) : base(options)
    {
        now = options.Clock ?? DateTime.UtcNow;
        OffThread.OnTheSpot = true;
        Stage.IsSeen = false;
    }

    protected override DateTime Now => now;

    public override void SavePicture(string path) => throw new ScriptException("there is nothing to take a picture with");

    public override void MoveClock(TimeSpan by) => now += by;

    protected override void Frame()
    {
        now += VirtualFrame;
        GameLoop.Step(VirtualFrame.TotalSeconds, now);
        KeepOnFilm(SaveFrame);
    }

    /// <summary>Without a window a film has only sound.</summary>
    protected virtual void SaveFrame(string path)
    {
    }
}
