using System.Diagnostics;
using System.Runtime.ExceptionServices;

namespace LadleLane.Desktop;

/// <summary>
/// Where all work with OpenGL is done. Without a graphics card that work is long, so another core does it while the game goes on;
/// with a card it is done on the spot.
/// </summary>
internal sealed class DrawingThread
{
    private readonly SemaphoreSlim begun = new(0), done = new(0);
    private Action? work;
    private ExceptionDispatchInfo? failure;
    private bool isOpen, isBusy;

    /// <summary>What it took of the game's own thread so far.</summary>
    public TimeSpan TimeTaken { get; private set; }

    /// <summary>From now on the work is done by a thread of its own.</summary>
    public void Open()
    {
        isOpen = true;
        new Thread(Serve) { IsBackground = true, Name = "Drawing" }.Start();
    }

    public void Run(Action next)
    {
        Begin(next);
        Finish();
    }

    /// <summary>Does not wait for the end of it, but for what was begun before.</summary>
    public void Begin(Action next)
    {
        Finish();
        var start = Stopwatch.GetTimestamp();
        if (isOpen) HandOver(next);
        else next();
        TimeTaken += Stopwatch.GetElapsedTime(start);
    }

    /// <summary>If the work failed, its exception comes out here.</summary>
    public void Finish()
    {
        if (!isBusy) return;
        var start = Stopwatch.GetTimestamp();
        done.Wait();
        isBusy = false;
        TimeTaken += Stopwatch.GetElapsedTime(start);
        failure?.Throw();
    }

    private void HandOver(Action next)
    {
        work = next;
        isBusy = true;
        begun.Release();
    }

    private void Serve()
    {
        while (true)
        {
            begun.Wait();
            try
            {
                failure = null;
                work!();
            }
            catch (Exception failed)
            {
                failure = ExceptionDispatchInfo.Capture(failed);
            }
            done.Release();
        }
    }
}
