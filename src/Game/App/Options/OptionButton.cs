namespace LadleLane.Game;

public sealed class OptionButton : PopupOpenButton
{
    protected override Task Open() => OptionPopup.Show();
}
