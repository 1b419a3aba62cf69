namespace LadleLane.Game;

/// <summary>Stands in until tutorials can be played.</summary>
public static class TutorialProcessor
{
    public static bool IsPlaying { get; set; }

    public static TutorialInfo? CurrTutorialInfo { get; set; }

    public static TutorialSequence? CurrSequenceInfo { get; set; }

    public static Task StartTutorials(int? tutorialId = null) => Task.CompletedTask;

    public static void Reset() => (IsPlaying, CurrTutorialInfo, CurrSequenceInfo) = (false, null, null);
}
