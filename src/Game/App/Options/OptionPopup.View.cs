namespace LadleLane.Game;

public sealed partial class OptionPopup
{
    private static readonly string[] languageNames =
    [
        "한국어", "English", "日本語", "Tiếng Việt", "繁體中文", "简体中文", "Bahasa Indonesia", "Español", "Português",
        "Deutsch", "Français", "ไทย", "Türkçe", "Italiano", "Bahasa Melayu", "Nederlands", "हिन्दी",
    ];

    private readonly Label buildVersionText = new("buildVersionText") { LetterSize = 30, Colour = Tone.Of("8A5A3C") };
    private readonly Label GamerIdText = new("GamerIdText") { LetterSize = 36, Align = TextAlign.Left };
    private readonly DropDown DropDownCountryCode = new("DropDownCountryCode") { Options = languageNames };
    private readonly DropDown DropDownFps = new("DropDownFps") { Options = ["30", "45", "60"], Size = new Vector2(260, 96) };
    private readonly Switch BgmSound = new("BgmSound"), EffectSound = new("EffectSound"), UIHide = new("UIHide"), PowerSave = new("PowerSave");

    protected override void Build()
    {
        var card = AddCard("options_title", 960, 1330);
        var page = card.Body.Add(new Column("page") { Anchor = Anchor.Fill, Size = new Vector2(-60, -130), Offset = new Vector2(0, 40), Gap = 18 });
        page.Add(Setting("options_language", DropDownCountryCode));
        page.Add(Setting("options_frames", DropDownFps));
        page.Add(Setting("options_music", BgmSound));
        page.Add(Setting("options_sounds", EffectSound));
        page.Add(Setting("options_hide_ui", UIHide));
        page.Add(Setting("options_save_power", PowerSave));
        page.Add(Account());
        page.Add(Links());
        page.Add(buildVersionText);
        Connect();
    }

    private void Connect()
    {
        DropDownCountryCode.Chosen += ApplyLanguage;
        DropDownFps.Chosen += ApplyFps;
        BgmSound.Clicked += ToggleBgmSound;
        EffectSound.Clicked += ToggleEffectSound;
        UIHide.Clicked += ToggleUIHide;
        PowerSave.Clicked += TogglePowerSave;
    }

    private static Panel Setting(string text, Button control)
    {
        var row = new Panel("setting", Looks.Field) { Size = new Vector2(860, 124) };
        row.Add(new Label("text") { Anchor = Anchor.Fill, Size = new Vector2(-control.Size.X - 110, -20), Offset = new Vector2(-control.Size.X / 2, 0), LetterSize = 42, Align = TextAlign.Left }).Localise(text);
        (control.Anchor, control.Offset) = (Anchor.Right, new Vector2(-30, 0));
        row.Add(control);
        return row;
    }

    private Panel Account()
    {
        var row = new Panel("account", Looks.Field) { Size = new Vector2(860, 124) };
        var number = row.Add(new Column("number") { Anchor = Anchor.Left, Offset = new Vector2(55, 0), Size = new Vector2(380, 110), Stretch = true });
        number.Add(new Label("text") { LetterSize = 30, Align = TextAlign.Left, Colour = Tone.Of("8A5A3C") }).Localise("options_account");
        number.Add(GamerIdText);
        row.Add(new TextButton("copyBtn", "options_copy_id", ButtonColour.Sand) { Anchor = Anchor.Right, Offset = new Vector2(-24, 0), Size = new Vector2(380, 96), LetterSize = 36 }).Clicked += CopyUserId;
        return row;
    }

    /// <summary>Nobody can be written to until the game has an address for that.</summary>
    private Row Links()
    {
        var row = new Row("links") { Gap = 20, Size = new Vector2(860, 110) };
        row.Add(Link("goTermsBtn", "options_terms")).Clicked += OpenTermsAndConditions;
        row.Add(Link("goPrivacyBtn", "options_privacy")).Clicked += OpenPrivacy;
        if (ProjectConfig.ContactPage != "") row.Add(Link("goChatServerBtn", "options_contact")).Clicked += OpenContact;
        return row;
    }

    private static TextButton Link(string name, string text) => new(name, text, ButtonColour.Sand) { Size = new Vector2(0, 110), Grow = 1, LetterSize = 36 };
}
