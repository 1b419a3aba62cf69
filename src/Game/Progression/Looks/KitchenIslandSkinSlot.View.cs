namespace LadleLane.Game;

public sealed partial class KitchenIslandSkinSlot
{
    public static readonly Vector2 CellSize = new(204, 340);

    private static readonly PanelLook frame = new(Tone.Of("orange"), 44);

    private readonly Picture bgImage, icon, check;
    private readonly Panel selectedImage;
    private readonly TextButton SelectBtn, BuyBtn, eventBtn;
    private readonly Label AppliedBtn;

    public KitchenIslandSkinSlot()
    {
        Clicked += OnClickSelectCell;
        selectedImage = Add(new Panel("selectedImage", frame) { Anchor = Anchor.Fill, Size = new Vector2(16), BlocksPresses = false });
        bgImage = Add(new Picture("bgImage") { Anchor = Anchor.Fill });
        icon = Add(new Picture("icon") { Anchor = Anchor.Top, Size = new Vector2(186), Offset = new Vector2(0, 28) });
        check = Add(new Picture("check", "check") { Anchor = Anchor.TopRight, Size = new Vector2(60), Offset = new Vector2(-10, 10) });
        SelectBtn = AddButton("SelectBtn", "Equip", OnClickChangeSkin);
        BuyBtn = AddButton("BuyBtn", "", OnClickPurchase);
        eventBtn = AddButton("eventBtn", "", OnClickEvent);
        AppliedBtn = Add(new Label("AppliedBtn")
        {
            Anchor = Anchor.FillBottom,
            Size = new Vector2(-30, 80),
            Offset = new Vector2(0, -26),
            LetterSize = 36,
            Colour = Tone.Of("fern"),
        }).Localise("Equipped");
    }

    public void RefreshUI()
    {
        AssetAddressUtil.LoadBundleSpriteApply(icon, ShapeData.ShapeIconName);
        AssetAddressUtil.LoadBundleMaterialApply(icon, _unlocked ? null : "GreyScaleMaterial");
        bgImage.Address = _has ? "basic_imgbox" : "basic_imgbox2";
        check.SetActive(_has && _equipped);
        AppliedBtn.SetActive(_has && _equipped);
        SelectBtn.SetActive(_has && !_equipped);
        BuyBtn.Price = _has ? "" : KitchenIslandSkinUtil.PriceOf(ShapeData);
        BuyBtn.SetActive(BuyBtn.Price != "");
        ShowIfAffordable();
        eventBtn.SetActive(!_has && ShapeData is { ShapeBuyType: (int)ShapeBuyType.Event, EventUid.Length: > 0 });
        if (eventBtn.ActiveSelf) eventBtn.Text = EventLooks.EventTitle(ShapeData);
    }

    protected override void OnActiveChanged()
    {
        base.OnActiveChanged();
        UserData.Info.OnChangedGold -= ShowIfAffordable;
        UserData.Info.OnChangedDia -= OnChangedDia;
        if (!IsActive) return;
        UserData.Info.OnChangedGold += ShowIfAffordable;
        UserData.Info.OnChangedDia += OnChangedDia;
    }

    private void OnChangedDia(double gems) => ShowIfAffordable();

    /// <summary>A grey one can be pressed, too: the question shows the look in its colours.</summary>
    private void ShowIfAffordable() => BuyBtn.Colour = KitchenIslandSkinUtil.CanHave(ShapeData) ? ButtonColour.Green : ButtonColour.Grey;

    private TextButton AddButton(string name, string text, Action onClick)
    {
        var button = Add(new TextButton(name, text)
        {
            Anchor = Anchor.FillBottom,
            Size = new Vector2(-20, 92),
            Offset = new Vector2(0, -20),
            LetterSize = 36,
            PartNames = ("ground", name + "PriceText"),
        });
        button.Clicked += onClick;
        return button;
    }
}
