namespace LadleLane.Game;

/// <summary>
/// What a job has taken: a worker, a place, an order. Whatever wasn't kept is given back when the job ends,
/// whether it was done, cancelled or failed.
/// </summary>
public sealed class Taken : IDisposable
{
    private readonly Stack<Action> debts = new();

    public void GiveBack(Action action) => debts.Push(action);

    /// <summary>The job got through: all is where it belongs, or in the hands of the next one.</summary>
    public void Keep() => debts.Clear();

    public void Dispose()
    {
        while (debts.TryPop(out var action))
            try
            {
                action();
            }
            catch (Exception failed)
            {
                Log.Error("A job could not give back what it took", failed);
            }
    }
}
