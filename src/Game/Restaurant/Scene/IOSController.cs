namespace LadleLane.Game;

public static class IOSController
{
    /// <summary>Asks for the permission to track, where the platform has one. No desktop has.</summary>
    public static void RequestATT()
    {
    }
}
