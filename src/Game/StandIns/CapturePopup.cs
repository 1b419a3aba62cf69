namespace LadleLane.Game;

/// <summary>Stands in until photos can be taken.</summary>
public static class CapturePopup
{
    public static Task Show() => Task.CompletedTask;
}
