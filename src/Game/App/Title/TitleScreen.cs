namespace LadleLane.Game;

/// <summary>What is written on the title: the game's name, what it is busy with, and small print.</summary>
public sealed class TitleScreen : Canvas
{
    private readonly Label status = new("status") { LetterSize = 44, Colour = Tone.White, Edge = Tone.Of("night") };
    private readonly Label version = SmallPrint("version"), gamerId = SmallPrint("gamerId");

    public TitleScreen() : base("Title Screen")
    {
        Add(new Picture("logo", "Logo_Ladle_Lane") { Anchor = Anchor.Top, Offset = new Vector2(0, 120), Size = new Vector2(860, 430) });
        var foot = Add(new Column("foot") { Anchor = Anchor.FillBottom, Offset = new Vector2(0, -40), Size = new Vector2(-60, 0), FitHeight = true, Gap = 20 });
        foot.Add(status);
        var links = foot.Add(new Row("links") { Fit = true, Gap = 40 });
        TermsButton = links.Add(Link("touBtn", "options_terms"));
        PrivacyButton = links.Add(Link("privacyBtn", "options_privacy"));
        foot.Add(version);
        foot.Add(gamerId);
    }

    public Button TermsButton { get; }

    public Button PrivacyButton { get; }

    public string Version { set => version.SetCatText(value); }

    public string GamerId { set => gamerId.SetCatText(value); }

    public void Say(string textId) => status.SetCatText(TextUtil.GetLocalizingText(textId));

    private static Label SmallPrint(string name) => new(name) { LetterSize = 28, Colour = Tone.White, Edge = Tone.Of("night") };

    private static Button Link(string name, string text)
    {
        var link = new Button(name) { Fit = true };
        link.Add(SmallPrint("text")).Localise(text);
        return link;
    }
}
