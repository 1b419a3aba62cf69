namespace LadleLane.Game;

/// <summary>Some guests stay a little and enjoy what the street has to offer.</summary>
public sealed partial class Cat
{
    public async Task EndEatAction(CancellationToken token)
    {
        if (InteractiveDecoController.Instance is not { } decorations)
        {
            Log.Warn("Catch in EndEatAction : InteractiveDecoController.Instance is null");
            await GotoHome();
            return;
        }
        decorations._interactiveBases.ShuffleEx();
        if (decorations._interactiveBases.FirstOrDefault() is not { } chosen || !await Enjoy(chosen, token)) await GotoHome();
    }

    /// <summary>True when it has sent the cat there; the decoration sends it home.</summary>
    public Task<bool> SofaPlayIfCan(InteractiveBase ib, CancellationToken token)
    {
        if (ib is not InteractiveDeco_Sofa { isBusy: false } sofa) return Task.FromResult(false);
        sofa.PlayInteractive(this, token).Forget();
        return Task.FromResult(true);
    }

    public Task<bool> WatchTypePlayIfCan(InteractiveBase ib, CancellationToken token)
    {
        if (ib is not IInteractiveDeco_WatchType watched || watched.CanShowing() is not { } spot) return Task.FromResult(false);
        watched.PlayInteractive(this, spot, token).Forget();
        return Task.FromResult(true);
    }

    private Task<bool> Enjoy(InteractiveBase decoration, CancellationToken token) => decoration.interactiveType switch
    {
        InteractiveObjectType.None => Task.FromResult(false),
        InteractiveObjectType.Sofa => SofaPlayIfCan(decoration, token),
        _ => WatchTypePlayIfCan(decoration, token),
    };
}
