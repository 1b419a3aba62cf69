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
            await Guarded(pass, token);
        }
    }

    /// <summary>
    /// What fails is logged and missing; it must not keep the player out of the game. Only the street's own end gets through:
    /// a service that gives up waiting reports that as a cancellation too.
    /// </summary>
    private static async Task Guarded(Func<Task> work, CancellationToken token)
    {
        try
        {
            await work();
        }
        catch (Exception failed) when (!token.IsCancellationRequested)
        {
            Stumbled(failed);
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
            Stumbled(failed);
        }
    }

    /// <summary>Once for each fault, since the next pass may well meet it again.</summary>
    private static void Stumbled(Exception failed) => Log.Once(LogLevel.Error, $"The restaurant stumbled and goes on: {failed}");

    /// <summary>Asked many times a second, and mostly the answer is no.</summary>
    private static bool IsAnyoneMissing(CatCategory role, List<int> onTheStreet)
    {
        foreach (var record in UserData.Cat.GetCatWithType(role))
            if (!onTheStreet.Contains(record.idx)) return true;
        return false;
    }

    /// <summary>A list of its own, since giving out work changes the orders.</summary>
    private List<FoodProgress> Waiting(FoodState state)
    {
        waiting.Clear();
        foreach (var (_, order) in foodProgresses)
            if (order.FoodState == state) waiting.Add(order);
        return waiting;
    }
}
