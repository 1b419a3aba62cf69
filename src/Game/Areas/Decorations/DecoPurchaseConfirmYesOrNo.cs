namespace LadleLane.Game;

/// <summary>Asks before a decoration is bought, with its price. Each question is answered once.</summary>
public sealed class DecoPurchaseConfirmYesOrNo : UIPopupCommon, IOnClickBack
{
    public const string popupName = "DecoPurchaseConfirm";

    private readonly QuestionCard card = new(height: 680);
    private Question? asked;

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
        confirm.asked = new Question(yesCallback, noCallback);
        confirm.Popup.Show();
    }

    public void OnClickYes() => Answer(asked?.Yes);

    public void OnClickNo() => Answer(asked?.No);

    public void OnClickBack() => OnClickNo();

    protected override void Build()
    {
        Popup.Rank = PopupLayer.Question;
        Popup.Container.Add(card);
        card.Yes.Clicked += OnClickYes;
        card.No.Clicked += OnClickNo;
    }

    /// <summary>It stays open when the answer's action asks something new at once.</summary>
    private void Answer(Func<Task>? action)
    {
        if (asked is null) return;
        asked = null;
        action?.Invoke().Forget();
        if (asked is null) Popup.Hide();
    }

    [Shown(popupName)]
    private static void ShowSample() =>
        Show(DecoUtil.FirstDecoration, DecoUtil.GetDecoData(DecoUtil.FirstDecoration)!.DecoShapeId, "Yes", "No", null, null);

    private sealed record Question(Func<Task>? Yes, Func<Task>? No);
}
