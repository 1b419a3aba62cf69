namespace LadleLane.Game;

public sealed partial class MainCanvasController
{
    public const float Margin = 24;

    /// <summary>The words under the side buttons are wider than the buttons.</summary>
    private const float SideMargin = 36;

    private readonly Canvas hud = new("HUD");

    public HudDrawer Drawer { get; } = new();

    private void Build()
    {
        Object.Add(hud);
        var more = hud.Add(RareGoods());
        var goods = hud.Add(Goods(more));
        var area = hud.Add(new NewAreaProgress());
        var left = hud.Add(Side("Left Buttons", Anchor.TopLeft, HudGroup.Left));
        var right = hud.Add(Side("Right Buttons", Anchor.TopRight, HudGroup.Right));
        var bottom = hud.Add(new HudBottom());
        var corner = hud.Add(new Widget("Corner") { Anchor = Anchor.TopRight, Offset = new Vector2(-Margin, Margin - 8), Fit = true });
        HudPlaces.Fill(corner, HudGroup.Corner);
        hud.Add(Drawer);
        if (EffectController.Instance is { } effects) effects.TicketEffectTransform = effects.BelongingsEffectTransform = bottom.Bar;
        listInfo =
        [
            new(eUIFilterType.All, [goods, more, area, left, right, bottom, corner, Drawer]),
            new(eUIFilterType.None, []),
            new(eUIFilterType.Fishing, []),
            new(eUIFilterType.Fountain, [goods]),
            new(eUIFilterType.RiceBall, []),
            new(eUIFilterType.Ramen, []),
        ];
    }

    private static Row Goods(Row below)
    {
        var row = new Row("Goods")
        {
            Anchor = Anchor.FillTop,
            Offset = new Vector2(0, Margin),
            Size = new Vector2(-2 * Margin, 80),
            Gap = 12,
            Align = 0,
        };
        var gold = row.Add(Counter(GoodsType.Gold, "icon_gold", 256));
        gold.AddBehaviour(new GoldChangeDetector { RowBelow = below });
        var gems = row.Add(Counter(GoodsType.Dia, "icon_dia", 226));
        var recipes = row.Add(Counter(GoodsType.RecipePoint, "icon_recipe", 220));
        row.Add(Counter(GoodsType.CatPoint, "icon_catpoint", 186));
        if (EffectController.Instance is not { } effects) return row;
        effects.GoodsEffect = GoodsParticleEffect.Template;
        (effects.GoldEffectTransform, effects.DiaEffectTransform, effects.RecipePointEffectTransform) =
            (gold.Icon, gems.Icon, recipes.Icon);
        return row;
    }

    /// <summary>Not everybody has these, so they show when there are some.</summary>
    private static Row RareGoods()
    {
        var row = new Row("Rare Goods")
        {
            Anchor = Anchor.FillTop,
            Offset = new Vector2(0, Margin + 100),
            Size = new Vector2(-2 * Margin, 80),
            Gap = 12,
            Align = 0,
        };
        var leaves = row.Add(Counter(GoodsType.CatLeaf, "icon_cat_leaf", 206));
        var fish = row.Add(Counter(GoodsType.FishingPoint, "icon_fish", 206));
        row.AddBehaviour(new ShownWhenOwned(leaves.Get<GoodsDetector>()!, fish.Get<GoodsDetector>()!));
        EffectController.Instance?.CatLeafEffectTransform = leaves.Icon;
        return row;
    }

    private static CurrencyPill Counter(GoodsType type, string icon, float width)
    {
        var pill = new CurrencyPill(type.ToString(), icon, width);
        pill.AddBehaviour(new GoodsDetector { goodsType = type, text = pill.Amount });
        return pill;
    }

    private static Column Side(string name, Anchor corner, HudGroup group)
    {
        var column = new Column(name) { Anchor = corner, Fit = true, Align = corner.Pivot.X };
        column.Offset = new Vector2(corner == Anchor.TopLeft ? SideMargin : -SideMargin, 222);
        HudPlaces.Fill(column, group);
        return column;
    }
}
