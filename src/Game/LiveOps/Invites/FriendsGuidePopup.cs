namespace LadleLane.Game;

/// <summary>How inviting works, in three steps.</summary>
[Popup(FriendsGuidePopup.popupName)]
public sealed class FriendsGuidePopup : UIPopupCommon
{
    public const string popupName = "Friends Guide Popup";

    private static readonly (string Sign, string Text)[] steps =
        [("hud_mail", "invite_step_send"), ("hud_friends", "invite_step_join"), ("gift", "invite_step_claim")];

    [Shown(popupName)]
    public static async Task Show()
    {
        var (_, popup) = await UIPopupCommonExtensions.Show<FriendsGuidePopup>(popupName);
        popup.Show();
    }

    public static Task Hide() => Popups.Hide(popupName);

    protected override void Build()
    {
        var card = AddCard("invite_title", 940, 740);
        var page = card.Body.Add(new Column("page") { Anchor = Anchor.Fill, Offset = new Vector2(0, 30), Gap = 20 });
        foreach (var (sign, text) in steps)
        {
            var step = page.Add(new Panel("step", Looks.Field) { Size = new Vector2(840, 180) });
            step.Add(new Picture("sign", sign) { Anchor = Anchor.Left, Offset = new Vector2(30, 0), Size = new Vector2(124) });
            var words = new Label("text") { Anchor = Anchor.Fill, Size = new Vector2(-220, -20), LetterSize = 40 };
            words.Offset = new Vector2(76, 0);
            step.Add(words).Localise(text).Align = TextAlign.Left;
        }
    }
}

public sealed class FriendsGuidePopupButton : Behaviour
{
    public static void OnClick() => FriendsGuidePopup.Show().Forget();

    protected override void Awake() => ((Button)Object).Clicked += OnClick;
}
