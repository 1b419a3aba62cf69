namespace LadleLane.Game;

// Each event has a popup of its own name.

[Popup("First Event Reward Popup")]
public sealed class FirstSeasonEventRewardPopup() : SeasonEventRewardPopup(Festival.First)
{
    [Shown("First Event Reward Popup")]
    private static Task ShowSample() => Show(Festival.First, FestivalSample.Opened(Festival.First).PassSteps[^1]);
}

[Popup("Second Event Reward Popup")]
public sealed class SecondSeasonEventRewardPopup() : SeasonEventRewardPopup(Festival.Second)
{
    [Shown("Second Event Reward Popup")]
    private static Task ShowSample() => Show(Festival.Second, FestivalSample.Opened(Festival.Second).PassSteps[^1]);
}

[Popup("Third Event Reward Popup")]
public sealed class ThirdSeasonEventRewardPopup() : SeasonEventRewardPopup(Festival.Third)
{
    [Shown("Third Event Reward Popup")]
    private static Task ShowSample() => Show(Festival.Third, FestivalSample.Opened(Festival.Third).PassSteps[^1]);
}

[Popup("Fourth Event Reward Popup")]
public sealed class FourthSeasonEventRewardPopup() : SeasonEventRewardPopup(Festival.Fourth)
{
    [Shown("Fourth Event Reward Popup")]
    private static Task ShowSample() => Show(Festival.Fourth, FestivalSample.Opened(Festival.Fourth).PassSteps[^1]);
}

[Popup("Fifth Event Reward Popup")]
public sealed class FifthSeasonEventRewardPopup() : SeasonEventRewardPopup(Festival.Fifth)
{
    [Shown("Fifth Event Reward Popup")]
    private static Task ShowSample() => Show(Festival.Fifth, FestivalSample.Opened(Festival.Fifth).PassSteps[^1]);
}
