namespace LadleLane.Game;

/// <summary>What may change a button of the strip. It outlives the street, so the strip lets go of it at its own end.</summary>
public sealed partial class ShortCutBtn
{
    private void Listen()
    {
        var (tutorial, info, dealer, stall) = (UserData.Tutorial, UserData.Info, UserData.Dealer, DealerCatController.Instance);
        TutorialProcessor.OnEndTutorial += OnLesson;
        tutorial.OnUnlockedSystemDelegate += OnUnlocked;
        info.OnCollectLuckyCatGold += OnCollected;
        info.OnChangedLuckyCatGold += RefreshButtons;
        info.OnChangedAutoCollectLuckyCat += RefreshButtons;
        dealer.OnCanResetTime += RefreshButtons;
        dealer.OnChangedResetTime += RefreshButtons;
        stall?.OnStateChangedAction += RefreshButtons;
        AnimalFriendUtil.OnChangedActive_ThiefMole += RefreshButtons;
        AnimalFriendUtil.OnChangedActive_CottonCandy += RefreshButtons;
        AnimalFriendUtil.OnChangedRewardableState += RefreshButtons;
        RiceBallMinigameUtil.OnChangedHeart += RefreshButtons;
        RamemMiniGameUtil.OnChangedHeart += RefreshButtons;
        Alive.Register(() => StopListening(tutorial, info, dealer, stall));
    }

    private void StopListening(UserTutorial tutorial, UserInfo info, UserDealer dealer, DealerCatController? stall)
    {
        TutorialProcessor.OnEndTutorial -= OnLesson;
        tutorial.OnUnlockedSystemDelegate -= OnUnlocked;
        info.OnCollectLuckyCatGold -= OnCollected;
        info.OnChangedLuckyCatGold -= RefreshButtons;
        info.OnChangedAutoCollectLuckyCat -= RefreshButtons;
        dealer.OnCanResetTime -= RefreshButtons;
        dealer.OnChangedResetTime -= RefreshButtons;
        stall?.OnStateChangedAction -= RefreshButtons;
        AnimalFriendUtil.OnChangedActive_ThiefMole -= RefreshButtons;
        AnimalFriendUtil.OnChangedActive_CottonCandy -= RefreshButtons;
        AnimalFriendUtil.OnChangedRewardableState -= RefreshButtons;
        RiceBallMinigameUtil.OnChangedHeart -= RefreshButtons;
        RamemMiniGameUtil.OnChangedHeart -= RefreshButtons;
    }

    private void OnLesson(int tutorialId) => RefreshButtons();

    private void OnUnlocked(string system) => RefreshButtons();

    private void OnCollected(bool byItself) => RefreshButtons();
}
