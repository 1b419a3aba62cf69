namespace LadleLane.Game;

/// <summary>Ends what its object has started when the object is switched off or destroyed. Sources stand in named groups.</summary>
public sealed class CTSContainer : Behaviour
{
    private const string Usual = "default";

    private readonly Dictionary<string, List<(CancellationTokenSource Source, CancelFlags Flags)>> tokenMap = [];

    [Flags]
    public enum CancelFlags { OnDestory = 1, OnDisable = 2, All = 3 }

    public static CTSContainer Get(SceneObject thing) => thing.AddOrGetComponent<CTSContainer>();

    /// <summary>A new source that belongs to the container: read its token, and leave the rest to it.</summary>
    public CancellationTokenSource GetCTS(CancelFlags flags = CancelFlags.OnDisable, string group = Usual)
    {
        if (!tokenMap.TryGetValue(group, out var sources)) tokenMap[group] = sources = [];
        var source = new CancellationTokenSource();
        sources.Add((source, flags));
        return source;
    }

    public CancellationToken GetCT(CancelFlags flags = CancelFlags.OnDisable, string group = Usual) => GetCTS(flags, group).Token;

    /// <summary>Cancels those of the group that were registered for all of these moments. False when there is no such group.</summary>
    public bool Stop(CancelFlags flags = CancelFlags.All, string group = Usual)
    {
        if (!tokenMap.TryGetValue(group, out var sources)) return false;
        var ending = sources.FindAll(entry => entry.Flags.HasFlag(flags));
        sources.RemoveAll(ending.Contains);
        foreach (var (source, _) in ending) End(source);
        return true;
    }

    public void StopAll(CancelFlags flags = CancelFlags.All)
    {
        foreach (var group in tokenMap.Keys.ToArray()) Stop(flags, group);
    }

    protected override void OnDisabled() => StopAll(CancelFlags.OnDisable);

    protected override void OnDestroyed() => StopAll(CancelFlags.OnDestory);

    private static void End(CancellationTokenSource source)
    {
        try
        {
            source.Cancel();
            source.Dispose();
        }
        catch (ObjectDisposedException)
        {
            // Whoever took it has ended it already.
        }
        catch (AggregateException failed)
        {
            Log.Error("Something did not take its end well", failed);
        }
    }
}

public static class _CTSContainerEx
{
    public static CTSContainer CTSContainer(this SceneObject thing) => Game.CTSContainer.Get(thing);

    public static CTSContainer CTSContainer(this Behaviour behaviour) => Game.CTSContainer.Get(behaviour.Object);
}
