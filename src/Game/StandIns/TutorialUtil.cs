namespace LadleLane.Game;

/// <summary>Stands in until there are tutorials: every one counts as cleared, and none can begin.</summary>
public static partial class TutorialUtil
{
    public static bool HasClearedTutorial(int tutorialId) => true;

    public static bool HasClearedSequence(int sequenceId) => true;

    public static bool IsUnlockedContents(string contentsId) => true;

    public static (TutorialInfo? info, bool playable) CanPlayTutorial(int tutorialId, bool selfStartCheck) => (null, false);

    public static void OnCatPointUpdated(int catPoint)
    {
    }
}
