namespace LadleLane.Game;

/// <summary>Asks something. Each question is answered once, however often the buttons are pressed.</summary>
public abstract class QuestionPopup : UIPopupCommon, IOnClickBack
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
        Run(action).Forget();
        if (asked is null) Popup.Hide();
    }

    private static async Task Run(Func<Task>? action)
    {
        if (action is not null) await action();
    }

    private sealed record Question(Func<Task>? Yes, Func<Task>? No);
}
