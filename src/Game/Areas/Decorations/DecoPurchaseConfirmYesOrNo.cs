namespace LadleLane.Game;

/// <summary>Asks before a decoration is bought, with its price.</summary>
[InstantPopup(DecoPurchaseConfirmYesOrNo.popupName)]
public sealed class DecoPurchaseConfirmYesOrNo : QuestionPopup
{
    public const string popupName = "DecoPurchaseConfirm";

    private readonly QuestionCard card = new(height: 680);

    public static void Show(int decoId, int shapeId, string yesKey, string noKey, Func<Task>? yesCallback, Func<Task>? noCallback)
    {
        if (ShapeUtil.GetShapeData(shapeId) is not { } shape) return;
        var question = TextUtil.Format("Purchase_Message2", TextUtil.GetLocalizingText(shape.ShapeTitleText));
        ShowWithString(DecoUtil.PriceOf(shape), "Purchase_Message", question, yesKey, noKey, yesCallback, noCallback);
    }

    public static void ShowWithString(
        string price, string title, string desc, string yes, string no, Func<Task>? yesCallback, Func<Task>? noCallback)
    {
        var confirm = Popups.Get(popupName)!.Get<DecoPurchaseConfirmYesOrNo>()!;
        confirm.card.Title = title;
        confirm.card.Question = $"{desc}\n{price}";
        confirm.card.Yes.Text = yes;
        confirm.card.No.Text = no;
        confirm.Ask(yesCallback, noCallback);
    }

    protected override void Build()
    {
        Popup.Rank = PopupLayer.Question;
        AddSheet(card);
        card.Yes.Clicked += OnClickYes;
        card.No.Clicked += OnClickNo;
    }

    [Shown(popupName)]
    private static void ShowSample() =>
        Show(DecoUtil.FirstDecoration, DecoUtil.GetDecoData(DecoUtil.FirstDecoration)!.DecoShapeId, "Yes", "No", null, null);
}
