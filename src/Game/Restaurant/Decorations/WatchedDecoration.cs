namespace LadleLane.Game;

public interface IInteractiveDeco_WatchType
{
    /// <summary>Reserves a free spot; none when all are taken.</summary>
    int? CanShowing();

    Task PlayInteractive(Cat cat, int seq, CancellationToken token);
}

/// <summary>Something that cats stand round and look at for some seconds, one on each spot.</summary>
public abstract class WatchedDecoration(float shortestStay, float longestStay) : InteractiveBase, IInteractiveDeco_WatchType
{
    private static readonly string[] idles = ["idle", "Idle1", "Idle2", "Idle3", "Idle4"];

    public List<SceneObject> pos = [];
    public bool[] busy = [];

    public int? CanShowing()
    {
        var seq = Array.IndexOf(busy, false);
        if (seq < 0) return null;
        busy[seq] = true;
        return seq;
    }

    public Task PlayInteractive(Cat cat, int seq, CancellationToken token) =>
        Host(cat, pos[seq], visit => Watch(cat, visit), () => busy[seq] = false, token);

    protected override void Awake() => busy = new bool[pos.Count];

    protected virtual async Task Watch(Cat cat, CancellationToken token)
    {
        cat.Play(idles[Chance.Range(0, idles.Length)]);
        await Stay(token);
    }

    protected Task Stay(CancellationToken token) => Wait.Unscaled(Chance.Range(shortestStay, longestStay), token).AsTask();
}
