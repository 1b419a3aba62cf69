namespace LadleLane.Game;

// Each event has a popup of its own name.

[Popup("FirstSeasonEvent Attendance Popup")]
public sealed class FirstSeasonEventAttendancePopup() : SeasonEventAttendancePopup(Festival.First)
{
    [Shown("FirstSeasonEvent Attendance Popup")]
    private static Task ShowSample() => Show(FestivalSample.Opened(Festival.First));
}

[Popup("SecondSeasonEvent Attendance Popup")]
public sealed class SecondSeasonEventAttendancePopup() : SeasonEventAttendancePopup(Festival.Second)
{
    [Shown("SecondSeasonEvent Attendance Popup")]
    private static Task ShowSample() => Show(FestivalSample.Opened(Festival.Second));
}

[Popup("ThirdSeasonEvent Attendance Popup")]
public sealed class ThirdSeasonEventAttendancePopup() : SeasonEventAttendancePopup(Festival.Third)
{
    [Shown("ThirdSeasonEvent Attendance Popup")]
    private static Task ShowSample() => Show(FestivalSample.Opened(Festival.Third));
}

[Popup("FourthSeasonEvent Attendance Popup")]
public sealed class FourthSeasonEventAttendancePopup() : SeasonEventAttendancePopup(Festival.Fourth)
{
    [Shown("FourthSeasonEvent Attendance Popup")]
    private static Task ShowSample() => Show(FestivalSample.Opened(Festival.Fourth));
}

[Popup("FifthSeasonEvent Attendance Popup")]
public sealed class FifthSeasonEventAttendancePopup() : SeasonEventAttendancePopup(Festival.Fifth)
{
    [Shown("FifthSeasonEvent Attendance Popup")]
    private static Task ShowSample() => Show(FestivalSample.Opened(Festival.Fifth));
}
