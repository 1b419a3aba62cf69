namespace LadleLane.Game;

/// <summary>Stands in until the mailbox can be opened.</summary>
public static class MailPopup
{
    public static Task Show() => Task.CompletedTask;
}
