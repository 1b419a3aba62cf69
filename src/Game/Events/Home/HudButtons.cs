namespace LadleLane.Game;

// Each event has a button of its own, since several may be open at once.

[OnHud(HudPlace.SeasonEvent)]
public sealed class FirstSeasonEventPopupButton() : SeasonEventPopupButton(Festival.First);

[OnHud(HudPlace.SeasonEvent)]
public sealed class SecondSeasonEventPopupButton() : SeasonEventPopupButton(Festival.Second);

[OnHud(HudPlace.SeasonEvent)]
public sealed class ThirdSeasonEventPopupButton() : SeasonEventPopupButton(Festival.Third);

[OnHud(HudPlace.SeasonEvent)]
public sealed class FourthSeasonEventPopupButton() : SeasonEventPopupButton(Festival.Fourth);

[OnHud(HudPlace.SeasonEvent)]
public sealed class FifthSeasonEventPopupButton() : SeasonEventPopupButton(Festival.Fifth);
