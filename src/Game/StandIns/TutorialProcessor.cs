namespace LadleLane.Game;

/// <summary>Stands in until tutorials can be played.</summary>
public static class TutorialProcessor
{
    /// <summary>The tutorial that ended.</summary>
    public static IntDelegate? OnEndTutorial;

    public static IntDelegate? OnStartTutorial;

    public static bool IsPlaying { get; set; }

    public static TutorialInfo? CurrTutorialInfo { get; set; }

    public static TutorialSequence? CurrSequenceInfo { get; set; }

    public static Task StartTutorials(int? tutorialId = null) => Task.CompletedTask;

    [FreshStart]
    public static void Reset() => (IsPlaying, CurrTutorialInfo, CurrSequenceInfo, OnEndTutorial, OnStartTutorial) = (false, null, null, null, null);
}
