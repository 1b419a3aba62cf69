namespace LadleLane.Game;

/// <summary>Stands in until the feature starts with the street.</summary>
public static partial class MailUtil
{
    public static Task Initialize() => Task.CompletedTask;
}
