namespace LadleLane.Game;

/// <summary>The hanging ball follows the finger, wherever in the window that is, and falls when it is lifted.</summary>
public sealed class RiceBallMinigame_PointerHandler : StageTouch
{
    public RiceBallMinigame_PointerHandler(RiceBallMinigameController play) : base("playArea")
    {
        play.Finger = () => Finger;
        Lifted += play.Release;
    }
}
