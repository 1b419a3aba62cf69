namespace LadleLane.Game;

/// <summary>The tutorial that plays now, for everybody to see, and the way to ask for one.</summary>
public static class TutorialProcessor
{
    /// <summary>They are told the tutorial's id.</summary>
    public static IntDelegate? OnStartTutorial, OnEndTutorial;

    public static bool IsPlaying { get; set; }

    public static TutorialInfo? CurrTutorialInfo { get; set; }

    /// <summary>It stays after the tutorial has ended.</summary>
    public static TutorialSequence? CurrSequenceInfo { get; set; }

    /// <summary>Whoever plays the tutorials. Without one none is played.</summary>
    public static ITeacher? Teacher { get; set; }

    /// <summary>Plays all that may start, in table order; what one of them opens further down follows in the same run.</summary>
    /// <param name="tutorialId">The one that the caller starts itself.</param>
    public static Task StartTutorials(int? tutorialId = null) => Teacher?.StartTutorials(tutorialId) ?? Task.CompletedTask;

    /// <summary>Ends the tutorial that plays where it stands.</summary>
    public static void Stop() => Teacher?.Stop();

    [FreshStart]
    public static void Reset()
    {
        OnStartTutorial = OnEndTutorial = null;
        IsPlaying = false;
        CurrTutorialInfo = null;
        CurrSequenceInfo = null;
    }
}

public interface ITeacher
{
    Task StartTutorials(int? tutorialId);

    void Stop();
}
