namespace LadleLane.Game;

public sealed partial class UserTutorial
{
    /// <summary>A content or button that the player may use from now on.</summary>
    public event StringDelegate? OnUnlockedSystemDelegate;

    public void AddUnlockId(int sequenceId)
    {
        foreach (var unlocked in TutorialUtil.GetSequenceInfo(sequenceId)?.UnlockSystemId ?? [])
            if (!string.IsNullOrWhiteSpace(unlocked) && unlocked != "0") Unlock(unlocked);
    }

    /// <summary>
    /// What a finished tutorial unlocks by now is unlocked, also what was added to it since. A finished tutorial whose
    /// last step is gone counts as never begun.
    /// </summary>
    protected override void OnLoaded()
    {
        Records.RemoveAll(static tutorial =>
            tutorial.IsCompleted && TutorialUtil.GetSequenceInfo(tutorial.SequenceId) is null);
        foreach (var tutorial in Records)
            if (tutorial.IsCompleted) UnlockAllOf(tutorial.Id);
    }

    private void UnlockAllOf(int tutorialId)
    {
        foreach (var sequence in TutorialUtil.StepsOf(tutorialId)) AddUnlockId(sequence.Id);
    }

    private void Unlock(string id)
    {
        if (UserData.Info.UnlockedSystemIds.Contains(id)) return;
        UserData.Info.UnlockedSystemIds.Add(id);
        if (id == "Mail_Button" && UserData.PlayPoint.AllCount > 0) Tell.InPassing(TextUtil.GetLocalizingText("buy_playpoint_text"));
        OnUnlockedSystemDelegate.Raise(id);
    }
}
