namespace LadleLane.Game;

public sealed class SleepPopupButton : PopupOpenButton
{
    protected override Task Open() => SleepPopup.Show();
}
