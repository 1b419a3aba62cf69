namespace LadleLane.Game;

/// <summary>One line of the night's earnings.</summary>
public sealed class SleepItemCellView : Widget
{
    private readonly Picture imgItemIcon;
    private readonly Label textItemAmount;
    private readonly Panel goUnderLine;
    private string _itemId = "";

    public SleepItemCellView()
    {
        imgItemIcon = Add(new Picture("icon") { Anchor = Anchor.Left, Size = new Vector2(76), Offset = new Vector2(40, 0) });
        textItemAmount = Add(new Label("amount")
        {
            Anchor = Anchor.Fill,
            Size = new Vector2(-190, -10),
            Offset = new Vector2(55, 0),
            LetterSize = 48,
            Align = TextAlign.Right,
            Colour = Tone.Cream,
        });
        goUnderLine = Add(new Panel("line", new PanelLook(Tone.Cream.WithAlpha(40), 2))
        {
            Anchor = Anchor.FillBottom,
            Size = new Vector2(-60, 3),
            BlocksPresses = false,
        });
    }

    public void Init(string itemId, bool isLastIndex)
    {
        (Name, _itemId) = (itemId, itemId);
        AssetAddressUtil.LoadBundleSpriteApply(imgItemIcon, NItemUtil.GetItemInfo(itemId)?.ItemIconImage);
        goUnderLine.SetActive(!isLastIndex);
        RefreshItemAmount();
    }

    public void RefreshItemAmount() => textItemAmount.SetCatText(NItemUtil.Write(_itemId, SleepUtil.GetItemAmountByItemID(_itemId)));

    protected override void OnActiveChanged()
    {
        base.OnActiveChanged();
        SleepUtil.OnValueChanged -= RefreshItemAmount;
        if (IsActive) SleepUtil.OnValueChanged += RefreshItemAmount;
    }
}
