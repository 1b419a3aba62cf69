namespace LadleLane.Game;

/// <summary>Stands in until the main screen names the next thing to do.</summary>
public static class GuideMissionBtn
{
    public static Widget? CanvasGroup => new("GuideMissionBtn");
}
