namespace LadleLane.Game;

public sealed partial class BuffController
{
    /// <summary>Smaller changes are not worth telling anybody.</summary>
    private const float Noticeable = 0.01f;

    private readonly List<string> changed = [];

    public async Task BuffRefresh(bool isAuto, CancellationToken token)
    {
        var working = new Dictionary<string, float>();
        do
        {
            working.Clear();
            await CheckTimeAndDelay(token, false);
            foreach (var source in AbilitySource.All) await AddFrom(source, working, token);
            await Replace(working, token);
            _initialized = true;
            await CheckTimeAndDelay(token, true);
            await Wait.Unscaled(delay, token);
        }
        while (isAuto);
    }

    /// <summary>A source that fails loses its own bonuses for this pass, never those of the others.</summary>
    private static async Task AddFrom(AbilitySource source, Dictionary<string, float> working, CancellationToken token)
    {
        var own = new Dictionary<string, float>();
        try
        {
            await source.AddValues(own, token);
        }
        catch (Exception failed) when (failed is not OperationCanceledException)
        {
            Log.Once(LogLevel.Error, $"The abilities of {source.Name} can't be added up: {failed}");
            return;
        }
        foreach (var (id, value) in own) working.TryAddExFloat(id, value);
    }

    private async Task Replace(Dictionary<string, float> working, CancellationToken token)
    {
        changed.Clear();
        CollectChanges(working, buffStatus);
        CollectChanges(buffStatus, working);
        if (changed.Count == 0) return;
        buffStatus.Clear();
        foreach (var (id, value) in working) buffStatus[id] = value;
        await CheckTimeAndDelay(token, false);
        foreach (var id in changed.ToArray()) Tell(id);
    }

    /// <summary>Who can't cope with the news doesn't keep the table from its next pass.</summary>
    private static void Tell(string id)
    {
        try
        {
            OnChangedAbility?.Invoke(id);
        }
        catch (Exception failed)
        {
            Log.Error($"A listener can't take the change of {id}", failed);
        }
    }

    private void CollectChanges(Dictionary<string, float> one, Dictionary<string, float> other)
    {
        foreach (var (id, value) in one)
        {
            var known = other.TryGetValue(id, out var before);
            if ((!known || MathF.Abs(value - before) > Noticeable) && !changed.Contains(id)) changed.Add(id);
        }
    }
}
