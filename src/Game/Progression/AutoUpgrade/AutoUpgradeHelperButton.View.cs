namespace LadleLane.Game;

public sealed partial class AutoUpgradeHelperButton
{
    private const float Faint = 0.5f;

    private readonly Picture icon, imgUpradeBtn, goUpArrowImage;
    private readonly Label level, price;

    public AutoUpgradeHelperButton(string name, AutoUpgradeType type, Func<AutoUpgradeType> mode) : base(name)
    {
        (_autoUpgradeType, this.mode) = (type, mode);
        Size = new Vector2(330, 132);
        Add(new Panel("ground", Looks.Light with { Radius = 50 }) { Anchor = Anchor.Fill, BlocksPresses = false });
        imgUpradeBtn = Add(new Picture("imgUpradeBtn", "btn_green") { Anchor = Anchor.Fill, Size = new Vector2(-12) });
        icon = Add(new Picture("icon") { Anchor = Anchor.Left, Size = new Vector2(116), Offset = new Vector2(12, -8) });
        level = Add(Words("level", 34, -28));
        price = Add(Words("price", 44, 16));
        goUpArrowImage = Add(new Picture("goUpArrowImage", "arrow_better") { Anchor = Anchor.TopLeft, Size = new Vector2(60), Offset = new Vector2(-12, -16) });
        AddBehaviour(new AutoClick { GoesOn = IsEnough }).onClick += Buy;
    }

    /// <summary>The one behind is faint, and so is what costs too much.</summary>
    public void RefreshBtn()
    {
        var (isInFront, canPay) = (mode() == _autoUpgradeType, IsEnough());
        goUpArrowImage.SetActive(canPay);
        AssetAddressUtil.LoadBundleMaterialApply(icon, isInFront ? null : "GreyScaleMaterial");
        price.Alpha = isInFront ? 1 : Faint;
        imgUpradeBtn.Alpha = isInFront && canPay ? 1 : Faint;
    }

    private void Describe()
    {
        AssetAddressUtil.LoadBundleSpriteApply(icon, PictureOf(cheapest));
        level.Text = cheapest is null ? "" : "LV. " + TextUtil.ToCurrencyString(cheapest.Level);
        price.Text = cheapest is null ? "" : TextSpriteUtil.ToSpriteText(TextSpriteId.icon_gold, cheapest.NextLevelPrice, true);
    }

    /// <summary>Before the first table is built, the button shows what it will be for.</summary>
    private static string? PictureOf(Building? building) => building switch
    {
        StationBuilding => CookingUtil.GetCookingData(building.Id)?.FoodIconImage,
        TableBuilding => ShapeUtil.GetShapeData(building.Shape)?.ShapeIconName,
        _ => ShapeUtil.GetShapeData(new TableBuilding(TableUtil.FirstTable).Shapes[0])?.ShapeIconName,
    };

    private static Label Words(string name, float letters, float y) => new(name)
    {
        Anchor = Anchor.FillMiddle, Size = new Vector2(-150, 54), Offset = new Vector2(52, y - 4), LetterSize = letters, Wraps = false,
        Colour = Tone.White, Edge = Tone.Of("3F7534"),
    };
}
