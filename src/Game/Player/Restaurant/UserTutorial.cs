namespace LadleLane.Game;

public sealed class UTutorialData
{
    public int Id { get; set; }

    /// <summary>The step cleared last.</summary>
    public int SequenceId { get; set; }

    public bool IsCompleted { get; set; }
}

/// <summary>How far the player has come in each tutorial that was begun.</summary>
public sealed partial class UserTutorial : UserList<UTutorialData>
{
    public event IntDelegate? OnCompleteTutorialDelegate;
    public event VoidDelegate? OnSequenceClearedDelegate;

    public override string keyName => "UTutorialData";

    public List<UTutorialData> GetAll() => Records;

    public UTutorialData? GetTutorialDataWithTutorialInfoId(int tutorialId)
    {
        foreach (var tutorial in Records)
            if (tutorial.Id == tutorialId) return tutorial;
        return null;
    }

    public bool TutorialClear(int tutorialId, int sequenceId)
    {
        if (TutorialUtil.GetSequenceInfo(sequenceId) is null) return true;
        AddUnlockId(sequenceId);
        var tutorial = GetTutorialDataWithTutorialInfoId(tutorialId);
        var begun = tutorial is not null;
        if (tutorial is null) Records.Add(tutorial = new UTutorialData { Id = tutorialId });
        tutorial.SequenceId = sequenceId;
        if (sequenceId == TutorialUtil.GetLastSequenceInfo(sequenceId).Id) Complete(tutorial, begun);
        if (begun)
            CloudServicesController.LogEvent("CLEAR_TUTORIAL_SEQUENCE",
                ("TUTORIAL_IDX", tutorialId.ToString()), ("TUTORIAL_SEQUENCE", sequenceId.ToString()));
        OnSequenceClearedDelegate.Raise();
        return true;
    }

    /// <summary>A tutorial of a single step is not reported.</summary>
    private void Complete(UTutorialData tutorial, bool begunBefore)
    {
        tutorial.IsCompleted = true;
        OnCompleteTutorialDelegate.Raise(tutorial.Id);
        if (begunBefore) CloudServicesController.LogEvent("CLEAR_TUTORIAL", "tutorial_id", tutorial.Id.ToString());
    }
}
