namespace LadleLane.Engine;

/// <summary>
/// Disk, decoding and other slow work beside the game's thread. In virtual time it is done on the spot,
/// because how many frames it took would otherwise differ from run to run.
/// </summary>
public static class OffThread
{
    private static int running;

    public static bool OnTheSpot { get; set; }

    public static bool IsBusy => Volatile.Read(ref running) > 0;

    public static Task<T> Run<T>(Func<T> work) => OnTheSpot ? Done(work) : Beside(work);

    public static Task Run(Action work) => Run(() =>
    {
        work();
        return true;
    });

    private static Task<T> Beside<T>(Func<T> work)
    {
        Interlocked.Increment(ref running);
        return Task.Run(() =>
        {
            try
            {
                return work();
            }
            finally
            {
                Interlocked.Decrement(ref running);
            }
        });
    }

    private static Task<T> Done<T>(Func<T> work)
    {
        try
        {
            return Task.FromResult(work());
        }
        catch (Exception failed)
        {
            return Task.FromException<T>(failed);
        }
    }
}
