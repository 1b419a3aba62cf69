using System.Runtime.ExceptionServices;

namespace LadleLane.Desktop;

/// <summary>One piece of work that another core does again and again. Unlike a task, it leaves no garbage.</summary>
internal sealed class SideJob
{
    private readonly SemaphoreSlim begun = new(0), done = new(0);
    private ExceptionDispatchInfo? failure;

    public SideJob(Action work) => new Thread(() => Serve(work)) { IsBackground = true, Name = "Side job" }.Start();

    public void Begin() => begun.Release();

    /// <summary>If the work failed, its exception comes out here, on the thread that waits.</summary>
    public void WaitForEnd()
    {
        done.Wait();
        failure?.Throw();
    }

    private void Serve(Action work)
    {
        while (true)
        {
            begun.Wait();
            try
            {
                failure = null;
                work();
            }
            catch (Exception failed)
            {
                failure = ExceptionDispatchInfo.Capture(failed);
            }
            done.Release();
        }
    }
}
