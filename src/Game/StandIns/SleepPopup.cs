namespace LadleLane.Game;

/// <summary>Stands in until there is a screen that saves power.</summary>
public static class SleepPopup
{
    /// <summary>Raised when it shows.</summary>
    public static Action? OnSleepAction;

    public static Task Show()
    {
        OnSleepAction?.Invoke();
        return Task.CompletedTask;
    }
}
