namespace LadleLane.Game;

public sealed partial class CatDetailPopup
{
    private const float StageHeight = 580;

    private readonly PopupCard card = new("", 1000, 1560);
    private readonly CatDetailPopup_SkinScroll catDetailPopupSkinScroll = new("skins", BelongingsPartsType.Skin);
    private readonly CatDetailPopup_SkinScroll catDetailPopupHeadScroll = new("hats", BelongingsPartsType.Head);
    private readonly CatDetailPopup_SkinScroll catDetailPopupAccessoryScroll = new("accessories", BelongingsPartsType.Accessory);
    private readonly TextButton changeCatTypeBtn = new("changeCatTypeBtn", "cat_detail_new_look") { Size = new Vector2(560, 130) };
    private PreviewCat previewCat = null!;

    private CatDetailPopup_SkinScroll[] Lists => [catDetailPopupSkinScroll, catDetailPopupHeadScroll, catDetailPopupAccessoryScroll];

    protected override void Build()
    {
        previewCat = PreviewCat.Put(AddCard(card).AddStage(StageHeight));
        var page = card.Body.Add(new Column("page")
        {
            Anchor = Anchor.Fill,
            Size = new Vector2(-50, -StageHeight),
            Offset = new Vector2(0, StageHeight / 2 - 6),
            Gap = 8,
        });
        foreach (var (list, kind) in Lists.Zip(["skin", "hat", "acc"]))
        {
            page.Add(new Label("kind") { Size = new Vector2(900, 54), LetterSize = 36, Align = TextAlign.Left })
                .Localise($"belongings_tab_{kind}");
            page.Add(list);
        }
        page.Add(new Widget("gap") { Size = new Vector2(10) });
        page.Add(changeCatTypeBtn).Clicked += OnClick;
    }
}
