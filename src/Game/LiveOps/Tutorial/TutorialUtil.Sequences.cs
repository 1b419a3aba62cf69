namespace LadleLane.Game;

public static partial class TutorialUtil
{
    public static TutorialSequence? GetSequenceInfo(int sequenceId) =>
        TableDataManager.dicTutorialSequence.GetValueOrDefault(sequenceId.ToString());

    /// <summary>The last step of the tutorial that the given one belongs to.</summary>
    public static TutorialSequence? GetLastSequenceInfo(int sequenceId) =>
        GetSequenceInfo(sequenceId) is not { } known ? null : TableDataManager.dicTutorialSequence.Values
            .Where(sequence => sequence.TutorialInfoId == known.TutorialInfoId).MaxBy(sequence => sequence.Id);
}
