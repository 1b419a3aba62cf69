namespace LadleLane.Game;

public sealed partial class GameController
{
    private readonly List<FoodProgress> waiting = [];

    /// <summary>One failed pass is logged, and the next one comes as usual: the restaurant never stands still for good.</summary>
    private static async Task Repeat(Func<Task> pass, float seconds, CancellationToken token)
    {
        while (true)
        {
            await Wait.Unscaled(seconds, token);
            try
            {
                await pass();
            }
            catch (Exception failed) when (failed is not OperationCanceledException)
            {
                Log.Error("The restaurant stumbled and goes on", failed);
            }
        }
    }

    private static void Guarded(Action pass)
    {
        try
        {
            pass();
        }
        catch (Exception failed)
        {
            Log.Error("The restaurant stumbled and goes on", failed);
        }
    }

    /// <summary>A list of its own, since giving out work changes the orders.</summary>
    private List<FoodProgress> Waiting(FoodState state)
    {
        waiting.Clear();
        foreach (var order in foodProgresses.Values)
            if (order.FoodState == state) waiting.Add(order);
        return waiting;
    }
}
