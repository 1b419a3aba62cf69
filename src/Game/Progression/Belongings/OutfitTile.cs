namespace LadleLane.Game;

/// <summary>A thing to wear on a tile, with a check mark while it is worn.</summary>
public class OutfitTile : Button
{
    protected readonly Picture cellImage = new("cellImage", "basic_imgbox2") { Anchor = Anchor.Fill };
    protected readonly Picture icon = new("icon") { Anchor = Anchor.Top, Size = new Vector2(150), Offset = new Vector2(0, 18) };
    protected readonly Label title = new("title")
    {
        Anchor = Anchor.FillTop,
        Size = new Vector2(-28, 70),
        Offset = new Vector2(0, 168),
        LetterSize = 30,
        LineHeight = 1.05f,
    };

    private readonly Picture check = new("check", "check") { Anchor = Anchor.TopLeft, Size = new Vector2(56), Offset = new Vector2(10) };

    protected OutfitTile(string name) : base(name)
    {
        Add(cellImage);
        Add(icon);
        Add(title);
        Add(check);
    }

    protected void Describe(BelongingsInfo row)
    {
        Name = row.ItemId;
        AssetAddressUtil.LoadBundleSpriteApply(icon, row.Item().ItemIconImage);
        title.SetCatText(TextUtil.GetLocalizingText(row.Item().ItemLocalName));
    }

    protected void ShowChosen(bool chosen)
    {
        check.SetActive(chosen);
        cellImage.Address = chosen ? "basic_imgbox3" : "basic_imgbox2";
    }
}
