namespace LadleLane.Game;

/// <summary>Some guests stay a little and enjoy what the street has to offer.</summary>
public sealed partial class Cat
{
    public async Task EndEatAction(CancellationToken token)
    {
        using var taken = new Taken();
        taken.GiveBack(GoHomeIfHere);
        if (PickDecoration() is { } chosen && await Enjoy(chosen, token)) taken.Keep();
    }

    /// <summary>Back onto the street, from a decoration that is being taken away.</summary>
    public void StepOff()
    {
        if (!IsRunning) return;
        Tween.Kill(Object);
        Detach();
        Object.LocalScale = Vector3.One;
    }

    /// <summary>True when it has sent the cat there; the decoration sends it home.</summary>
    private Task<bool> SofaPlayIfCan(InteractiveBase ib, CancellationToken token)
    {
        if (ib is not InteractiveDeco_Sofa { isBusy: false } sofa) return Task.FromResult(false);
        sofa.PlayInteractive(this, token).Forget();
        return Task.FromResult(true);
    }

    private Task<bool> WatchTypePlayIfCan(InteractiveBase ib, CancellationToken token)
    {
        if (ib is not IInteractiveDeco_WatchType watched || watched.CanShowing() is not { } spot) return Task.FromResult(false);
        watched.PlayInteractive(this, spot, token).Forget();
        return Task.FromResult(true);
    }

    private static InteractiveBase? PickDecoration()
    {
        var decorations = InteractiveDecoController.Instance?._interactiveBases;
        if (decorations is null) Log.Info("Catch in EndEatAction : InteractiveDecoController.Instance is null");
        if (decorations is null or []) return null;
        if (decorations.ShuffleEx()[0] is { Object.IsDestroyed: false } chosen) return chosen;
        Log.Info("Catch in EndEatAction : shuffle(InteractiveDecoController.Instance._interactiveBases.ShuffleEx()[0]) is null");
        return null;
    }

    private Task<bool> Enjoy(InteractiveBase decoration, CancellationToken token) => decoration.interactiveType switch
    {
        InteractiveObjectType.None => Task.FromResult(false),
        InteractiveObjectType.Sofa => SofaPlayIfCan(decoration, token),
        >= InteractiveObjectType.ClawMachine and <= InteractiveObjectType.MusicStation => WatchTypePlayIfCan(decoration, token),
        _ => throw new ArgumentOutOfRangeException(nameof(decoration), decoration.interactiveType, null),
    };
}
