namespace LadleLane.Game;

/// <summary>A decoration in the catalogue: grey until the player owns one, then with how many of the copies are on the street.</summary>
public sealed class DecoSlot : Button
{
    public static readonly Vector2 CellSize = new(455, 390);

    private readonly Picture ground = new("ground") { Anchor = Anchor.Fill };
    private readonly Picture icon = new("icon") { Anchor = Anchor.Top, Size = new Vector2(280), Offset = new Vector2(0, 18) };
    private readonly RedDot dot = new("dot") { Offset = new Vector2(-36, 36) };

    private readonly Label name = new("name")
    {
        Anchor = Anchor.FillBottom,
        Size = new Vector2(-70, 70),
        Offset = new Vector2(0, -22),
        LetterSize = 40,
        Wraps = false,
    };

    private readonly Label countText = new("countText")
    {
        Anchor = Anchor.TopLeft,
        Size = new Vector2(76, 60),
        Offset = new Vector2(64, 14),
        LetterSize = 38,
        Wraps = false,
        Edge = Tone.White,
    };

    /// <summary>The count is of copies on the street: by itself it read as how many are owned.</summary>
    private readonly Picture onStreet = new("onStreet", "hud_map")
    {
        Anchor = Anchor.TopLeft,
        Size = new Vector2(50),
        Offset = new Vector2(16, 18),
    };

    /// <summary>What is still to be had says for how much.</summary>
    private readonly Panel priceTag = new("priceTag", new PanelLook(Tone.Of("paper"), 28) { Rim = 4, RimColour = Tone.Of("biscuit") })
    {
        Anchor = Anchor.TopLeft,
        Fit = true,
        Size = new Vector2(36, 14),
        Offset = new Vector2(16, 16),
    };
    private readonly Label price = new("price") { LetterSize = 34, Wraps = false };

    private int id;

    public DecoSlot()
    {
        Size = CellSize;
        AddAll(ground, icon, name, onStreet, countText, priceTag, dot);
        priceTag.Add(price);
        Clicked += () => DecoDetailPopup.Show(id).Forget();
    }

    /// <summary>Cells are used again and again, so the lesson's mark stays only on the one that shows the first decoration.</summary>
    public void Init(int decoId)
    {
        id = decoId;
        Name = $"deco {id}";
        this.Mark(DecoUtil.IsGiftOfTutorial(id) ? "deco_first" : "");
        RefreshUI();
    }

    public void RefreshUI()
    {
        if (DecoUtil.GetDecoData(id) is not { } row) return;
        var shape = DecoUtil.ShapeOf(row);
        var copies = DecoUtil.CopiesOf(row);
        ground.Address = copies > 0 ? "basic_imgbox" : "basic_imgbox2";
        var isSoldHere = shape.ShapeBuyType != (int)ShapeBuyType.Event;
        dot.SetActive(copies == 0 && isSoldHere && DecoUtil.CanPurchase(id) == StatusCode.OK);
        var cost = copies > 0 ? "" : DecoUtil.PriceOf(shape);
        price.SetCatText(cost);
        priceTag.SetActive(cost != "");
        name.Localise(shape.ShapeTitleText).Colour = Tone.Of(copies > 0 ? "owned" : "unowned");
        AssetAddressUtil.LoadBundleSpriteApply(icon, shape.ShapeIconName);
        AssetAddressUtil.LoadBundleMaterialApply(icon, copies > 0 ? null : "GreyScaleMaterial");
        onStreet.SetActive(copies > 0);
        var placed = UserData.CustomDeco.GetEquipDecoCount(id);
        countText.Text = copies > 0 ? $"{placed}".Color("tally") + $"/{copies}" : "";
    }

    /// <summary>Whatever was bought: the gold for this one may be gone now.</summary>
    public void RefreshUI(int boughtId) => RefreshUI();

    protected override void OnActiveChanged()
    {
        base.OnActiveChanged();
        UserData.CustomDeco.OnNewDecoPurchaseDelegate -= RefreshUI;
        if (IsActive) UserData.CustomDeco.OnNewDecoPurchaseDelegate += RefreshUI;
    }
}
