namespace LadleLane.Game;

/// <summary>A question with two answers, for everybody.</summary>
[InstantPopup("YesorNo")]
public sealed partial class YesOrNoPopupAsync : QuestionPopup
{
    public static void Show(
        string titleKey, string descKey, string yesKey, string noKey, Func<Task>? yesCallback = null, Func<Task>? noCallback = null) =>
        ShowWithString(string.IsNullOrWhiteSpace(titleKey) ? "" : TextUtil.GetLocalizingText(titleKey), TextUtil.GetLocalizingText(descKey),
            TextUtil.GetLocalizingText(yesKey), TextUtil.GetLocalizingText(noKey), yesCallback, noCallback);

    public static void ShowWithString(
        string title, string desc, string yes, string no, Func<Task>? yesCallback = null, Func<Task>? noCallback = null)
    {
        var popup = Popups.Get("YesorNo")!.Get<YesOrNoPopupAsync>()!;
        popup.card.Title = title;
        popup.card.Question = desc;
        popup.card.Yes.Text = yes;
        popup.card.No.Text = no;
        popup.Ask(yesCallback, noCallback);
    }

    /// <summary>Waits for the answer; a question that is closed in another way counts as no. Takes ids of texts, or ready ones.</summary>
    public static async Task<bool> Ask(string title, string desc, string yes, string no)
    {
        bool? answer = null;
        Show(title, desc, yes, no, () => Task.FromResult(answer = true), () => Task.FromResult(answer = false));
        await Wait.Until(() => answer is not null || !Popups.IsUp("YesorNo"));
        return answer == true;
    }

    [Shown("YesorNo")]
    private static void ShowSample() => Show("ask_for_purchase_title", "not_enough_dia", "move_to_shop", "Cancel");
}
