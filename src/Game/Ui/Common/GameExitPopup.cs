namespace LadleLane.Game;

/// <summary>Asks whether to leave the game.</summary>
[Popup(GameExitPopup.popupName)]
public sealed class GameExitPopup : UIPopupCommon
{
    public const string popupName = "GameExit Popup";

    [Shown(popupName)]
    public static async Task Show()
    {
        var (_, popup) = await UIPopupCommonExtensions.Show<GameExitPopup>(popupName);
        popup.Show();
    }

    public void OnClickYes() => Device.Quit();

    public void OnClickNo() => Popup.Hide();

    protected override void Build()
    {
        Popup.Rank = PopupLayer.Question;
        var card = AddSheet(new QuestionCard(height: 520, face: "cat_asleep") { Question = "exit_question" });
        card.Yes.Clicked += OnClickYes;
        card.No.Clicked += OnClickNo;
    }
}
