namespace LadleLane.Game;

/// <summary>Asks before something is bought. Each question is answered once, however often the buttons are pressed.</summary>
public abstract class PurchaseQuestionPopup : UIPopupCommon, IOnClickBack
{
    private Question? asked;

    public void OnClickYes() => Answer(asked?.Yes);

    public void OnClickNo() => Answer(asked?.No);

    public void OnClickBack() => OnClickNo();

    protected void Ask(Func<Task>? yes, Func<Task>? no)
    {
        asked = new Question(yes, no);
        Popup.Show();
    }

    /// <summary>It stays open when the answer's action asks something new at once.</summary>
    private void Answer(Func<Task>? action)
    {
        if (asked is null) return;
        asked = null;
        action?.Invoke().Forget();
        if (asked is null) Popup.Hide();
    }

    private sealed record Question(Func<Task>? Yes, Func<Task>? No);
}
