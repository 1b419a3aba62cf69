namespace LadleLane.Game;

/// <summary>The gold offer of the main screen: a cat pops up with a parcel. Other hints keep away while it is there.</summary>
[OnHud(HudPlace.GoldOffer)]
public sealed partial class AdsImmediate_Anim : GoldOffer
{
    private const string Contents = "Gold_Offer";
    private const double FirstDelay = 5, DelayAfterUnlock = 5;

    public AdsImmediate_Anim() : base(nameof(AdsImmediate_Anim))
    {
        Build();
        SetActive(false);
        Flow(Alive).Forget();
    }

    public static event VoidDelegate? OnShowStart, OnShowEnd;

    public static bool IsShowing { get; private set; }

    [FreshStart]
    public static void Reset()
    {
        IsShowing = false;
        OnShowStart = OnShowEnd = null;
    }

    protected override void Come()
    {
        IsShowing = true;
        OnShowStart?.Invoke();
        SetActiveOn();
    }

    protected override void Leave()
    {
        SetActiveOff();
        IsShowing = false;
        OnShowEnd?.Invoke();
    }

    private async Task Flow(CancellationToken token)
    {
        IsShowing = false;
        if (!TutorialUtil.IsUnlockedContents(Contents))
        {
            await Wait.Until(() => TutorialUtil.IsUnlockedContents(Contents), token);
            await Wait.Real(DelayAfterUnlock, token);
        }
        await Wait.Until(() => GameEtcController.isStreetOpen, token);
        await Wait.Real(FirstDelay, token);
        await OfferAgainAndAgain(token);
    }
}
