namespace LadleLane.Game;

// Each event has a popup of its own name.

[Popup("FirstSeasonEvent Popup")]
public sealed class FirstSeasonEventPopup() : SeasonEventPopup(Festival.First)
{
    public static Task Show() => Show(Festival.First);

    [Shown("FirstSeasonEvent Popup")]
    private static Task ShowSample() => Show(FestivalSample.Opened(Festival.First));
}

[Popup("SecondSeasonEvent Popup")]
public sealed class SecondSeasonEventPopup() : SeasonEventPopup(Festival.Second)
{
    public static Task Show() => Show(Festival.Second);

    [Shown("SecondSeasonEvent Popup")]
    private static Task ShowSample() => Show(FestivalSample.Opened(Festival.Second));
}

[Popup("ThirdSeasonEvent Popup")]
public sealed class ThirdSeasonEventPopup() : SeasonEventPopup(Festival.Third)
{
    public static Task Show() => Show(Festival.Third);

    [Shown("ThirdSeasonEvent Popup")]
    private static Task ShowSample() => Show(FestivalSample.Opened(Festival.Third));
}

[Popup("FourthSeasonEvent Popup")]
public sealed class FourthSeasonEventPopup() : SeasonEventPopup(Festival.Fourth)
{
    public static Task Show() => Show(Festival.Fourth);

    [Shown("FourthSeasonEvent Popup")]
    private static Task ShowSample() => Show(FestivalSample.Opened(Festival.Fourth));
}

[Popup("FifthSeasonEvent Popup")]
public sealed class FifthSeasonEventPopup() : SeasonEventPopup(Festival.Fifth)
{
    public static Task Show() => Show(Festival.Fifth);

    [Shown("FifthSeasonEvent Popup")]
    private static Task ShowSample() => Show(FestivalSample.Opened(Festival.Fifth));
}
