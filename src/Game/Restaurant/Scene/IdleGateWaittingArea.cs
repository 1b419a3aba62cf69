namespace LadleLane.Game;

/// <summary>Where free staff rests. The place is taken only as long as the cat that claimed it is still sent here.</summary>
public sealed class IdleGateWaittingArea : Behaviour
{
    public Cat? waitCat;

    public bool IsTaken => waitCat?.gotoWaitArea == this;
}
