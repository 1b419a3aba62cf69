namespace LadleLane.Game;

/// <summary>Tabs on top, their pages, and below them what belongs to all: the number, the small print and the version.</summary>
public sealed partial class OptionPopup
{
    private const float RowWidth = 860, RowHeight = 116, RowGap = 14, PageHeight = 7 * (RowHeight + RowGap) - RowGap;

    private static readonly PanelLook tabBar = Looks.TabTray with { Colour = Tone.Of("night") };

    private readonly Tabs tabs = new("tabs") { Anchor = Anchor.Fill, Padding = 13, Stretch = true };
    private readonly Label buildVersionText = new("buildVersionText") { LetterSize = 30, Colour = Tone.Of("soil") };
    private readonly Label GamerIdText = new("GamerIdText") { LetterSize = 36, Align = TextAlign.Left, Wraps = false };

    protected override void Build()
    {
        var card = AddCard("options_title", 960, 1500);
        var sheet = card.Body.Add(new Column("page") { Anchor = Anchor.Fill, Size = new Vector2(-60, -100), Offset = new Vector2(0, 34) });
        sheet.Gap = 20;
        sheet.Add(new Panel("tabBar", tabBar) { Size = new Vector2(RowWidth, 112) }).Add(tabs);
        var pages = sheet.Add(new Widget("pages") { Size = new Vector2(RowWidth, PageHeight) });
        tabs.Add(new OptionMenuSelectTab("gameTab", "options_game"), pages.Add(GamePage()));
        if (ServerAPI.IsSet) tabs.Add(new OptionMenuSelectTab("newsTab", "options_messages"), pages.Add(NewsPage()));
        tabs.Add(new OptionMenuSelectTab("accountTab", "options_account"), pages.Add(AccountPage()));
        tabs.Choose(0);
        tabs.Chosen += _ => CloseLists();
        sheet.Add(Number());
        sheet.Add(Links());
        sheet.Add(buildVersionText);
    }

    private Panel Number()
    {
        var row = new Panel("account", Looks.Cell) { Size = new Vector2(RowWidth, 124) };
        var number = row.Add(new Column("number") { Anchor = Anchor.Left, Offset = new Vector2(45, -2), Size = new Vector2(400, 110) });
        number.Stretch = true;
        number.Add(new Label("text") { LetterSize = 30, Align = TextAlign.Left, Colour = Tone.Of("soil") }).Localise("options_account");
        number.Add(GamerIdText);
        var copy = row.Add(new TextButton("copyBtn", "options_copy_id", ButtonColour.Sand)
        {
            Size = new Vector2(370, 92),
            LetterSize = 36,
        });
        copy.Anchor = Anchor.Right;
        copy.Offset = new Vector2(-20, -2);
        copy.Clicked += CopyUserId;
        return row;
    }

    /// <summary>Nobody can be written to until the game has an address for that.</summary>
    private Row Links()
    {
        var row = new Row("links") { Gap = 20, Size = new Vector2(RowWidth, 104) };
        row.Add(Link("goTermsBtn", "options_terms")).Clicked += OpenTermsAndConditions;
        row.Add(Link("goPrivacyBtn", "options_privacy")).Clicked += OpenPrivacy;
        if (ProjectConfig.ContactPage != "") row.Add(Link("goChatServerBtn", "options_contact")).Clicked += OpenContact;
        return row;
    }

    private static TextButton Link(string name, string text) =>
        new(name, text, ButtonColour.Sand) { Size = new Vector2(0, 104), Grow = 1, LetterSize = 36 };
}
