namespace LadleLane.Game;

public sealed partial class AgreementPopup
{
    private readonly CheckBox agreementIsOn = new("touCheckBtn"), privacyIsOn = new("privacyCheckBtn");
    private readonly TextButton startBtn = new("startBtn", "consent_start", ButtonColour.Grey)
    {
        Anchor = Anchor.Bottom,
        Offset = new Vector2(0, -60),
    };

    protected override void Build()
    {
        Popup.HidesOnBackButton = false;
        var card = Popup.Container.Add(new PopupCard("consent_title", 1020, 700) { Offset = new Vector2(0, 190) });
        card.CloseButton.SetActive(false);
        var documents = card.Body.Add(new Column("documents")
        {
            Anchor = Anchor.Fill,
            Size = new Vector2(-70, -340),
            Offset = new Vector2(0, -70),
            Gap = 30,
        });
        documents.Add(Document(agreementIsOn, "consent_terms", AgreementChange, "touReadBtn", OpenAgreementURL));
        documents.Add(Document(privacyIsOn, "consent_privacy", PrivacyChange, "privacyReadBtn", OpenPrivacyPolicyURL));
        card.Body.Add(startBtn).Clicked += AgreementStart;
    }

    /// <summary>The words can be pressed like the mark beside them.</summary>
    private Panel Document(CheckBox mark, string text, Action change, string link, Action open)
    {
        var row = new Panel("document", Looks.Field) { Size = new Vector2(930, 150) };
        var words = row.Add(new Button("words")
        {
            Anchor = Anchor.Fill,
            Size = new Vector2(-240, 0),
            Offset = new Vector2(-100, 0),
            Sinks = false,
        });
        words.Add(new Label("text")
        {
            Anchor = Anchor.Fill,
            Size = new Vector2(-130, -20),
            Offset = new Vector2(55, 0),
            LetterSize = 38,
            Align = TextAlign.Left,
        }).Localise(text);
        words.Clicked += change;
        row.Add(mark).Anchor = Anchor.Left;
        mark.Offset = new Vector2(24, 0);
        mark.Switched += _ => RefreshBtn();
        row.Add(new TextButton(link, "consent_read", ButtonColour.Sand)
        {
            Anchor = Anchor.Right,
            Offset = new Vector2(-20, 0),
            Size = new Vector2(200, 104),
            LetterSize = 36,
        }).Clicked += open;
        return row;
    }
}
