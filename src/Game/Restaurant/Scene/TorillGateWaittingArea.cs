namespace LadleLane.Game;

/// <summary>A place in the waiting line under the gate.</summary>
public sealed class TorillGateWaittingArea : Behaviour
{
    /// <summary>Whoever holds the place, from the moment it walks there.</summary>
    public Cat? waitCat;

    public bool IsFree => waitCat is null || waitCat.Object.IsDestroyed;
}
