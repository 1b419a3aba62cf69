namespace LadleLane.Game;

/// <summary>Announces what a tutorial has just opened. A tap closes it, and so does the end of the step.</summary>
[Popup(UnLockSystemMessagePopup.popupName)]
public sealed class UnLockSystemMessagePopup : UIPopupCommon
{
    public const string popupName = "UnlockSystem Message";

    private readonly Picture icon = new("icon") { Size = new Vector2(190), Offset = new Vector2(0, -62) };
    private readonly Label text = new("text") { Anchor = Anchor.FillBottom, Size = new Vector2(-60, 110), LetterSize = 44 };

    public static async Task<UIPopup> Show(string iconName, string message)
    {
        var (news, popup) = await UIPopupCommonExtensions.Show<UnLockSystemMessagePopup>(popupName);
        news.Init(iconName, message);
        popup.Show();
        SoundController.PlaySfx("SFX_Unlocked", true);
        return popup;
    }

    public static Task Hide() => Popups.Hide(popupName);

    /// <summary>It makes way together with its lesson.</summary>
    public static void SetSeen(bool isSeen)
    {
        if (Popups.IsUp(popupName)) Popups.Get(popupName)!.Container.SetActive(isSeen);
    }

    /// <summary>Looks for what lies behind it.</summary>
    public static Widget? Without(Func<Widget?> look)
    {
        if (!Popups.IsUp(popupName)) return look();
        var popup = Popups.Get(popupName)!;
        popup.Touchable = false;
        try
        {
            return look();
        }
        finally
        {
            popup.Touchable = true;
        }
    }

    public void Init(string iconName, string message)
    {
        AssetAddressUtil.LoadBundleSpriteApply(icon, iconName);
        text.SetCatText(TextUtil.GetLocalizingText(message));
    }

    public void OnClick() => Popup.Hide();

    protected override void Build()
    {
        Popup.Rank = PopupLayer.Toast;
        Popup.Overlay.SetActive(false);
        var button = Popup.Container.Add(new Button("card") { Size = new Vector2(560, 400), Offset = new Vector2(0, -90) });
        button.Clicked += OnClick;
        var card = button.Add(new Panel("ground", Looks.Card) { Anchor = Anchor.Fill, BlocksPresses = false });
        var stage = card.Add(new Widget("stage") { Anchor = Anchor.Fill, Size = new Vector2(-20), Masks = true, MaskRadius = 56 });
        stage.Add(new Picture("rays") { Anchor = Anchor.FillTop, Size = new Vector2(0, 270), Sprite = Rays.Warm });
        card.Add(icon);
        card.Add(text).Offset = new Vector2(0, -16);
    }

    protected override void OnShow() => UserData.Tutorial.OnSequenceClearedDelegate += AutoHideTutorialSequence;

    protected override void OnHide()
    {
        base.OnHide();
        UserData.Tutorial.OnSequenceClearedDelegate -= AutoHideTutorialSequence;
    }

    private static void AutoHideTutorialSequence() => Hide().Forget();

    [Shown(popupName)]
    private static Task ShowSample() => Show("hud_training", "unlock_training");
}
