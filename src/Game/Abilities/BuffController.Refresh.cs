namespace LadleLane.Game;

public sealed partial class BuffController
{
    /// <summary>Smaller changes are not worth telling anybody.</summary>
    private const float Noticeable = 0.01f;

    public async Task BuffRefresh(bool isAuto, CancellationToken token)
    {
        _inGameAbilityLists = GetAllAbility();
        var working = new Dictionary<string, float>();
        do
        {
            working.Clear();
            await CheckTimeAndDelay(token, false);
            foreach (var source in AbilitySource.All) await AddFrom(source, working, token);
            await Replace(working, token);
            await CheckTimeAndDelay(token, false);
            _initialized = true;
            await CheckTimeAndDelay(token, true);
            await Wait.Unscaled(delay, token);
        }
        while (isAuto);
    }

    private static string[] IdsOf(AbilitySource source)
    {
        try
        {
            return [.. source.GetAbilityIds()];
        }
        catch (Exception failed)
        {
            Log.Once(LogLevel.Error, $"The abilities of {source.Name} can't be listed: {failed}");
            return [];
        }
    }

    /// <summary>A source that fails loses its own bonuses for this pass, never those of the others.</summary>
    private static async Task AddFrom(AbilitySource source, Dictionary<string, float> working, CancellationToken token)
    {
        var own = new Dictionary<string, float>();
        try
        {
            await source.AddValues(own, token);
        }
        catch (Exception failed) when (!token.IsCancellationRequested)
        {
            Log.Once(LogLevel.Error, $"The abilities of {source.Name} can't be added up: {failed}");
            return;
        }
        foreach (var (id, value) in own) working.TryAddExFloat(id, value);
    }

    /// <summary>Two passes can be under way at once, so comparing and replacing are one step.</summary>
    private async Task Replace(Dictionary<string, float> working, CancellationToken token)
    {
        await CheckTimeAndDelay(token, false);
        string[] changed = [.. Differing(working, buffStatus).Union(Differing(buffStatus, working))];
        if (changed.Length == 0) return;
        buffStatus = new(working);
        await CheckTimeAndDelay(token, false);
        foreach (var id in changed) OnChangedAbility.Raise(id);
    }

    private static IEnumerable<string> Differing(Dictionary<string, float> one, Dictionary<string, float> other) =>
        one.Keys.Where(id => !other.TryGetValue(id, out var value) || MathF.Abs(one[id] - value) > Noticeable);
}
