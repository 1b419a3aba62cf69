namespace LadleLane.Game;

public sealed partial class YesOrNoPopupAsync
{
    private readonly QuestionCard card = new();

    protected override void Build()
    {
        Popup.Rank = PopupLayer.Question;
        AddSheet(card);
        card.Yes.Mark("confirm_yes").Clicked += OnClickYes;
        card.No.Clicked += OnClickNo;
    }
}
