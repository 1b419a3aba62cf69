namespace LadleLane.Game;

public sealed class StatusBoardPopupButton : PopupOpenButton
{
    protected override Task Open() => StatusBoardPopup.Show();
}
