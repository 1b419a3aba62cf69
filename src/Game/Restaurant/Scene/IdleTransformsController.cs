namespace LadleLane.Game;

/// <summary>Finds free staff a place to rest.</summary>
public sealed class IdleTransformsController : Behaviour
{
    /// <summary>A place that nobody has ever used is taken at once when it is this near.</summary>
    private const float Near = 5;

    public List<IdleGateWaittingArea> idleTransforms = [];

    public Task Init()
    {
        idleTransforms = [.. Scenes.All<IdleGateWaittingArea>()];
        return Task.CompletedTask;
    }

    public IdleGateWaittingArea? GetRandomTransform(Cat targetCat)
    {
        if (targetCat.isBusy || Find(targetCat.Object.Position) is not { } spot) return null;
        spot.waitCat = targetCat;
        targetCat.gotoWaitArea = spot;
        return spot;
    }

    private IdleGateWaittingArea? Find(Vector3 from)
    {
        var (best, shortest) = (default(IdleGateWaittingArea), float.MaxValue);
        foreach (var spot in idleTransforms)
        {
            if (!spot.Object.IsActive) continue;
            var distance = Vector3.Distance(spot.Object.Position, from);
            if (distance < Near && spot.waitCat is null) return spot;
            if (distance < shortest && !spot.IsTaken) (best, shortest) = (spot, distance);
        }
        return best;
    }
}
