namespace LadleLane.Game;

public abstract partial class BuildingInfoPopup
{
    private const float StageHeight = 480, RoomyCell = 272, OneRow = 364, RowAndAHalf = 560;
    private const int InARow = 4;

    private readonly PopupCard card = new("", 940, 1290);
    private readonly RoundArrow prevBtn = new("prevBtn", "arrow_left") { Anchor = Anchor.Left, Offset = new Vector2(14, 30) };
    private readonly RoundArrow nextBtn = new("nextBtn", "arrow_right") { Anchor = Anchor.Right, Offset = new Vector2(-14, 30) };
    private readonly Exhibit icon = new("icon", 380) { Offset = new Vector2(0, 30) };
    private readonly Label textAbilityDesc = new("textAbilityDesc") { Anchor = Anchor.Fill, Size = new Vector2(-60, -20), LetterSize = 40 };
    private readonly Grid contentView = new("contentView")
    {
        FitHeight = true,
        Cell = KitchenIslandSkinSlot.CellSize,
        Gap = new Vector2(14),
    };
    private readonly ScrollArea list = new("looks") { Size = new Vector2(890, OneRow) };
    protected readonly NowAndNext levels = new();
    private readonly KitchenIslandTabs tabs = new("tabs");

    protected BuyButton upgradeBtnImage { get; private set; } = null!;

    protected abstract string PriceName { get; }

    protected override void Build()
    {
        AddCard(card);
        var stage = card.AddStage(StageHeight);
        stage.Add(icon).IsLow = Type == CraftBuildType.TABLE;
        stage.Add(prevBtn).Clicked += OnPrev;
        stage.Add(nextBtn).Clicked += OnNext;
        card.Add(tabs);
        tabs.Add(TabType.Level, "tab_level", LevelPage());
        tabs.Add(TabType.Deco, "tab_looks", LooksPage());
        if (Type == CraftBuildType.TABLE) tabs.Children[^1].Mark("tab_looks_TABLE");
        tabs.Pressed += Open;
    }

    /// <summary>What else there is to say about the level, above the numbers.</summary>
    protected abstract void AddFacts(Column page);

    private Column LevelPage()
    {
        var page = Page("levelArea");
        AddFacts(page);
        page.Add(levels);
        upgradeBtnImage = page.Add(new BuyButton("upgradeBtnImage", "Upgrade", () => Building.CanUpgrade, OnBtnUpgrade)
        {
            Size = new Vector2(640, 156),
            FollowsBalance = true,
            Repeats = true,
            PartNames = ("ground", PriceName),
        });
        if (Type == CraftBuildType.COOK) upgradeBtnImage.Mark("upgrade_COOK");
        return page;
    }

    private Column LooksPage()
    {
        var page = Page("decoArea");
        page.Add(new Panel("goAbilityArea", Looks.Field) { Size = new Vector2(850, 120) }).Add(textAbilityDesc);
        page.Add(list);
        ((Column)list.Content).Stretch = true;
        ((Column)list.Content).Padding = 12;
        list.Content.Add(contentView);
        return page;
    }

    private Column Page(string name) => card.Body.Add(new Column(name)
    {
        Anchor = Anchor.Fill,
        Size = new Vector2(-20, -StageHeight - 70),
        Offset = new Vector2(0, StageHeight / 2 - 20),
        Gap = 28,
    });

    /// <summary>Where there are more than fit into a row, half of the next can be seen.</summary>
    private void SpawnAllDecoSlot()
    {
        var looks = Building.Shapes.Where(KitchenIslandSkinUtil.IsListed).ToArray();
        list.Size = list.Size with { Y = looks.Length > InARow ? RowAndAHalf : OneRow };
        contentView.Columns = Math.Min(InARow, looks.Length);
        contentView.Cell = KitchenIslandSkinSlot.CellSize with { X = looks.Length < InARow ? RoomyCell : KitchenIslandSkinSlot.CellSize.X };
        contentView.ShowEach(looks, () => new KitchenIslandSkinSlot(), (slot, look) => slot.Init(Type, Building.Id, look, OnClickCell));
        RefreshCellSelected();
    }
}
