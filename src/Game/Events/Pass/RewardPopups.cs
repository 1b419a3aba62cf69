namespace LadleLane.Game;

// Each event has a popup of its own name.

public sealed class FirstSeasonEventRewardPopup() : SeasonEventRewardPopup(Festival.First)
{
    [Shown("First Event Reward Popup")]
    private static Task ShowSample() => Show(Festival.First, FestivalSample.Opened(Festival.First).PassSteps[^1]);
}

public sealed class SecondSeasonEventRewardPopup() : SeasonEventRewardPopup(Festival.Second)
{
    [Shown("Second Event Reward Popup")]
    private static Task ShowSample() => Show(Festival.Second, FestivalSample.Opened(Festival.Second).PassSteps[^1]);
}

public sealed class ThirdSeasonEventRewardPopup() : SeasonEventRewardPopup(Festival.Third)
{
    [Shown("Third Event Reward Popup")]
    private static Task ShowSample() => Show(Festival.Third, FestivalSample.Opened(Festival.Third).PassSteps[^1]);
}

public sealed class FourthSeasonEventRewardPopup() : SeasonEventRewardPopup(Festival.Fourth)
{
    [Shown("Fourth Event Reward Popup")]
    private static Task ShowSample() => Show(Festival.Fourth, FestivalSample.Opened(Festival.Fourth).PassSteps[^1]);
}

public sealed class FifthSeasonEventRewardPopup() : SeasonEventRewardPopup(Festival.Fifth)
{
    [Shown("Fifth Event Reward Popup")]
    private static Task ShowSample() => Show(Festival.Fifth, FestivalSample.Opened(Festival.Fifth).PassSteps[^1]);
}
