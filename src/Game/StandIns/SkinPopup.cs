namespace LadleLane.Game;

/// <summary>Stands in for the developers' choice of grounds and trees.</summary>
public static class SkinPopup
{
    public static Task Show() => Task.CompletedTask;
}
