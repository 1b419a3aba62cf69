namespace LadleLane.Game;

/// <summary>Stand in until there are popups: a new part of the street opens without a word.</summary>
public static class ShinePopup
{
    public static Task Show() => Wait.Unscaled(0.5).AsTask();

    public static Task Hidden() => Task.CompletedTask;
}

public static class NewAreaPopup
{
    public static Task Show() => Task.CompletedTask;

    public static Task Hidden() => Task.CompletedTask;
}
