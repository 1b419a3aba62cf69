namespace LadleLane.Game;

/// <summary>What the lucky drum holds and how likely each thing is: hats, coats and accessories, a tab each.</summary>
[Popup(GachaProbabilityPopup.popupName)]
public sealed class GachaProbabilityPopup : UIPopupCommon, IScrollCells
{
    public const string popupName = "Gacha Probability Popup";

    private readonly FootTabs listTab = new();
    private readonly ScrollList list = new("list")
    {
        Anchor = Anchor.Fill,
        Size = new Vector2(-50, -130),
        Offset = new Vector2(0, 16),
        Gap = 8,
    };
    private List<BelongingsInfo> prizes = [];

    int IScrollCells.Count => prizes.Count;

    [Shown(popupName)]
    public static async Task Show()
    {
        LoadingIndicator.Show(LoadingIndicatorFlag.GachaProbability);
        try
        {
            var (chances, popup) = await UIPopupCommonExtensions.Show<GachaProbabilityPopup>(popupName);
            chances.OnClickChangeTab(chances.listTab.Index);
            await popup.ShowAsync();
        }
        finally
        {
            LoadingIndicator.Hide(LoadingIndicatorFlag.GachaProbability);
        }
    }

    public static Task Hide() => Popups.Hide(popupName);

    public void OnClickChangeTab(int idx)
    {
        listTab.Choose(idx);
        prizes = GachaUtil.GetPrizes(idx);
        list.Cells = this;
    }

    float IScrollCells.SizeOf(int index) => 122;

    Widget IScrollCells.Show(ScrollList from, int index)
    {
        var cell = from.Take(() => new GachaProbabilityCell());
        cell.Init(prizes[index]);
        return cell;
    }

    protected override void Build()
    {
        var card = AddCard("gacha_chances", 900, 1200);
        card.Body.Add(list);
        card.Add(listTab).Chosen += OnClickChangeTab;
        foreach (var type in Enum.GetValues<BelongingsPartsType>())
            listTab.Add(new TabButton(type.ToString(), "gacha_tab_" + type.ToString().ToLowerInvariant(), 270), null);
    }
}

public sealed class GachaProbabilityCell : Panel
{
    private readonly Picture icon = new("icon") { Anchor = Anchor.Left, Size = new Vector2(96), Offset = new Vector2(22, -3) };
    private readonly Label itemName = new("itemName")
    {
        Anchor = Anchor.Left,
        Size = new Vector2(470, 100),
        Offset = new Vector2(140, -3),
        LetterSize = 40,
        Align = TextAlign.Left,
    };

    private readonly Label probability = new("probability") { Anchor = Anchor.Right, Offset = new Vector2(-34, -3), LetterSize = 42 };

    public GachaProbabilityCell() : base("chance", Looks.Cell)
    {
        Add(icon);
        Add(itemName);
        Add(probability);
    }

    public void Init(BelongingsInfo belongingsInfo)
    {
        var item = NItemUtil.GetItemInfo(belongingsInfo.ItemId);
        AssetAddressUtil.LoadBundleSpriteApply(icon, item?.ItemIconImage);
        itemName.Say(item?.ItemLocalName);
        probability.SetCatText(GachaUtil.GetGachaProbabilityString(belongingsInfo.ItemId));
    }
}
