namespace LadleLane.Game;

/// <summary>A shelf with all of one kind that the player has had a copy of.</summary>
public sealed class CatDetailPopup_SkinScroll : Panel, IScrollCells
{
    /// <summary>The sixth looks in at the edge, which shows that there are more.</summary>
    private const float CellSize = 160;

    private readonly BelongingsPartsType partsType;
    private readonly ScrollList scroller = new("scroller", sideways: true) { Anchor = Anchor.Fill, Size = new Vector2(-20), Gap = 10 };
    private readonly Label empty = new("empty") { Anchor = Anchor.Fill, Size = new Vector2(-60, -20), Colour = Tone.Of("soil") };
    private List<string> datas = [];
    private int catIdx;

    public CatDetailPopup_SkinScroll(string name, BelongingsPartsType partsType) : base(name, Looks.Field)
    {
        this.partsType = partsType;
        Size = new Vector2(930, CellSize + 20);
        Add(empty).Localise("cat_detail_empty");
        Add(scroller);
    }

    int IScrollCells.Count => datas.Count;

    public void Init(int idx)
    {
        catIdx = idx;
        datas = [.. UserData.Equipment.EquipmentDataByType(partsType).Select(record => record.itemId)];
        empty.SetActive(datas.Count == 0);
        ReloadScroll();
    }

    /// <summary>It stays where the player has scrolled it to.</summary>
    public new void Refresh() => scroller.Refresh();

    public void ReloadScroll() => scroller.Cells = this;

    float IScrollCells.SizeOf(int index) => CellSize;

    Widget IScrollCells.Show(ScrollList list, int index)
    {
        var cell = list.Take(() => new CatDetailPopup_SkinCell());
        cell.Init(catIdx, datas[index]);
        return cell;
    }
}

public sealed class CatDetailPopup_SkinCell : OutfitTile
{
    private int catIdx, shapeId;

    private bool IsWorn => UserData.Cat.GetCatInfo(catIdx)!.Wears(shapeId);

    public CatDetailPopup_SkinCell() : base("outfit")
    {
        title.SetActive(false);
        icon.Size = new Vector2(124);
    }

    public void Init(int idx, string itemId)
    {
        var row = BelongingsUtil.GetBelongingsInfoWithItemId(itemId)!;
        catIdx = idx;
        shapeId = row.CatShapeId;
        Describe(row);
        ShowChosen(IsWorn);
    }

    protected override void OnClick()
    {
        if (IsWorn) TakeOff();
        else UserData.Cat.UpdateCatCostume(catIdx, shapeId);
        G.Msg.Publish(new OnChangedDetailEquip());
    }

    /// <summary>Under a borrowed coat a regular still has its own.</summary>
    private void TakeOff()
    {
        var slot = CatSkinUtil.GetSkinPartsType(shapeId);
        if (slot is CatSkinPartsType.Head or CatSkinPartsType.Accessory) UserData.Cat.UpdateCatCostume(catIdx, slot, 0);
        else if (CatUtil.GetCustomerOf(catIdx) is { } regular) UserData.Cat.UpdateCatCostume(catIdx, regular.CatBaseShapeIdx);
    }
}
