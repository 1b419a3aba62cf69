namespace LadleLane.Game;

/// <summary>A pot and the bowl behind it, which come together.</summary>
public sealed class RamenCookArea : RamenMinigameLockable
{
    public RamenCookSlot pot = null!;
    public CookedRamenSlot plate = null!;
}
