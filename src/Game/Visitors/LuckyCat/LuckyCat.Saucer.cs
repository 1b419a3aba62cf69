namespace LadleLane.Game;

/// <summary>The saucer has come for the lucky cat's gold.</summary>
public readonly record struct OnAutoCollect;

/// <summary>The flying saucer that fetches the gold for those who own it.</summary>
public sealed partial class LuckyCat
{
    private const string Abduction = "SpaceCat_Edit";

    /// <summary>When its beam begins to lift the gold, and how long that takes, as in the clip.</summary>
    private const float BeamDelay = 3.2f, BeamTime = 6;

    private SceneObject? spaceCat;
    private bool _playingAutoCollect;

    /// <summary>Seconds that the player has to be quicker, and that the saucer's visit takes.</summary>
    public float autoStartDelay = 8, autoUFOAnimationTime = 12;

    /// <summary>The player is watching a film for this gold: the saucer must leave it alone.</summary>
    public bool IsPromised { get; set; }

    public void AutoCollect()
    {
        if (IsFull && LuckyCatUtil.CollectsByItself) CallSaucer().Forget();
    }

    /// <summary>Who gets the saucer wants to see it.</summary>
    private void OnChangedInventory(string itemId, int count)
    {
        if (itemId == LuckyCatUtil.SaucerItem) LuckyCatUtil.IsSaucerOn = true;
    }

    private async Task CallSaucer()
    {
        await Wait.Unscaled(autoStartDelay, Alive);
        await Wait.Until(() => !IsPromised && !TutorialProcessor.IsPlaying, Alive);
        if (!IsFull || _playingAutoCollect) return;
        using var taken = new Taken();
        _playingAutoCollect = true;
        taken.GiveBack(() => _playingAutoCollect = false);
        G.Msg.Publish(new OnAutoCollect());
        await FlyOver();
        await Wait.Until(() => !IsPromised, Alive);
        if (IsFull) PayByItself();
    }

    private async Task FlyOver()
    {
        spaceCat ??= Props.Make("Manekineko_SpaceCat", Object);
        spaceCat.SetActive(true);
        spaceCat.GetBelow<Animator>()?.Play(Abduction, 0);
        luckyCatAnimator.Play(Abduction);
        goldText.Object.SetActive(false);
        Heap?.TweenScale(new Vector3(EmptyHeap), BeamTime).Delay(BeamDelay).Ease(Ease.Linear).Unscaled();
        await Wait.Unscaled(autoUFOAnimationTime, Alive);
        spaceCat.SetActive(false);
    }

    /// <summary>Who never needs a film gets the film's rate; tickets are not spent on it.</summary>
    private static void PayByItself()
    {
        if (UserData.Inventory.CanAdsSkip() is { canSkip: true, adRemovalOwned: true }) LuckyCatUtil.AdClaim(true);
        else LuckyCatUtil.Claim(true, 1);
    }
}
