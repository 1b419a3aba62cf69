namespace LadleLane.Game;

// Each event has a popup of its own name.

[Popup("FirstSeasonEvent Shop Popup")]
public sealed class FirstSeasonEvent_SeasonShopPopup() : SeasonShopPopup(Festival.First)
{
    [Shown("FirstSeasonEvent Shop Popup")]
    private static Task ShowSample() => Show(FestivalSample.Opened(Festival.First));
}

[Popup("SecondSeasonEvent Shop Popup")]
public sealed class SecondSeasonEvent_SeasonShopPopup() : SeasonShopPopup(Festival.Second)
{
    [Shown("SecondSeasonEvent Shop Popup")]
    private static Task ShowSample() => Show(FestivalSample.Opened(Festival.Second));
}

[Popup("ThirdSeasonEvent Shop Popup")]
public sealed class ThirdSeasonEvent_SeasonShopPopup() : SeasonShopPopup(Festival.Third)
{
    [Shown("ThirdSeasonEvent Shop Popup")]
    private static Task ShowSample() => Show(FestivalSample.Opened(Festival.Third));
}

[Popup("FourthSeasonEvent Shop Popup")]
public sealed class FourthSeasonEvent_SeasonShopPopup() : SeasonShopPopup(Festival.Fourth)
{
    [Shown("FourthSeasonEvent Shop Popup")]
    private static Task ShowSample() => Show(FestivalSample.Opened(Festival.Fourth));
}

[Popup("FifthSeasonEvent Shop Popup")]
public sealed class FifthSeasonEvent_SeasonShopPopup() : SeasonShopPopup(Festival.Fifth)
{
    [Shown("FifthSeasonEvent Shop Popup")]
    private static Task ShowSample() => Show(FestivalSample.Opened(Festival.Fifth));
}
