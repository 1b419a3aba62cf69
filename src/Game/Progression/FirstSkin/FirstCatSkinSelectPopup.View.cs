namespace LadleLane.Game;

public sealed partial class FirstCatSkinSelectPopup
{
    private const float StageHeight = 620;

    private readonly Button talk = new("talk") { Anchor = Anchor.Fill, Sinks = false };

    private readonly Label talkText = new("talkText")
    {
        Anchor = Anchor.Fill,
        Size = new Vector2(-110, -70),
        LetterSize = 48,
        Align = TextAlign.Left,
    };

    private readonly PopupCard selection = new("belongings_tab_skin", 1000, 1400, "selection");
    private readonly Grid grid = new("grid") { Fit = true, Columns = 4, Cell = new Vector2(226, 256), Gap = new Vector2(12) };
    private PreviewCat previewCat = null!;

    protected override void Build()
    {
        Popup.Container.Add(talk).Clicked += PlayingEffectText;
        talk.Add(new Picture("cat", "Photo_Cat_Painter") { Size = new Vector2(520), Offset = new Vector2(0, -140) });
        talk.Add(new Panel("bubble", Looks.Card) { Size = new Vector2(960, 300), Offset = new Vector2(0, 220) }).Add(talkText);
        previewCat = PreviewCat.Put(AddCard(selection).AddStage(StageHeight));
        var list = new ScrollArea("list")
        {
            Anchor = Anchor.FillTop,
            Size = new Vector2(0, 540),
            Offset = new Vector2(0, StageHeight + 24),
        };
        selection.Body.Add(list).Content.Add(grid);
        selection.Body.Add(new TextButton("confirmBtn", "Confirm")
        {
            Anchor = Anchor.Bottom,
            Offset = new Vector2(0, -30),
        }).Clicked += OnClick;
    }

    private void ShowSelection(bool shown)
    {
        talk.SetActive(!shown);
        selection.SetActive(shown);
    }
}

public sealed class FirstCatSkinSelectCell : OutfitTile
{
    public FirstCatSkinSelectCell(BelongingsInfo row) : base(row.BelongingsId)
    {
        belongsId = row.BelongingsId;
        Describe(row);
    }

    public string belongsId { get; }

    public void Highlight(string chosenId) => ShowChosen(chosenId == belongsId);

    protected override void OnClick() => G.Msg.Publish(new FirstBelongPreview(belongsId));
}
