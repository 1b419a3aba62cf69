namespace LadleLane.Game;

[OnHud(HudPlace.Options)]
public sealed class OptionButton : PopupOpenButton
{
    protected override Task Open() => OptionPopup.Show();
}
