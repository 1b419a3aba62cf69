namespace LadleLane.Game;

public sealed partial class MainCanvasController
{
    private const float Margin = 24;

    private static readonly PanelLook barLook = new(Tone.Of("FFFAF0"), 56) { Rim = 7, RimColour = Tone.Of("D9A87C"), Shadow = 16 };

    private readonly Canvas hud = new("HUD");

    private void Build()
    {
        Object.Add(hud);
        var goods = hud.Add(Goods());
        var more = hud.Add(RareGoods());
        var area = hud.Add(new NewAreaProgress());
        var left = hud.Add(Side("Left Buttons", Anchor.TopLeft, HudButtons.Left));
        var right = hud.Add(Side("Right Buttons", Anchor.TopRight, HudButtons.Right));
        var bar = hud.Add(Bar());
        var upgrades = hud.Add(new AutoUpgradeHelper { Anchor = Anchor.BottomRight, Offset = new Vector2(-Margin, -250) });
        var corner = hud.Add(new Widget("Corner") { Anchor = Anchor.TopRight, Offset = new Vector2(-Margin, Margin - 8), Size = new Vector2(96) });
        HudButtons.Fill(corner, HudButtons.Corner, (button, sign) => new RoundButton(button, sign, Tone.Of("E0B48A"), 96));
        if (EffectController.Instance is { } effects) effects.TicketEffectTransform = effects.BelongingsEffectTransform = bar;
        listInfo =
        [
            new(eUIFilterType.All, [goods, more, area, left, right, bar, upgrades, corner]),
            new(eUIFilterType.None, []),
            new(eUIFilterType.Fishing, [goods, more]),
            new(eUIFilterType.Fountain, [goods, more]),
            new(eUIFilterType.RiceBall, [goods]),
            new(eUIFilterType.Ramen, [goods]),
        ];
    }

    private static Row Goods()
    {
        var row = new Row("Goods") { Anchor = Anchor.FillTop, Offset = new Vector2(0, Margin), Size = new Vector2(-2 * Margin, 80), Gap = 12, Align = 0 };
        var gold = row.Add(Counter(GoodsType.Gold, "icon_gold", 256));
        gold.AddBehaviour<GoldChangeDetector>();
        var gems = row.Add(Counter(GoodsType.Dia, "icon_dia", 226));
        var recipes = row.Add(Counter(GoodsType.RecipePoint, "icon_recipe", 220));
        row.Add(Counter(GoodsType.CatPoint, "icon_catpoint", 186));
        if (EffectController.Instance is not { } effects) return row;
        effects.GoodsEffect = GoodsParticleEffect.Template;
        (effects.GoldEffectTransform, effects.DiaEffectTransform, effects.RecipePointEffectTransform) = (gold.Icon, gems.Icon, recipes.Icon);
        return row;
    }

    /// <summary>Not everybody has these, so they show when there are some.</summary>
    private static Row RareGoods()
    {
        var row = new Row("Rare Goods") { Anchor = Anchor.FillTop, Offset = new Vector2(0, Margin + 100), Size = new Vector2(-2 * Margin, 80), Gap = 12, Align = 0 };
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

    private static Column Side(string name, Anchor corner, (string, string)[] places)
    {
        var column = new Column(name) { Anchor = corner, Offset = new Vector2(corner == Anchor.TopLeft ? Margin : -Margin, 250), Fit = true, Gap = 18 };
        HudButtons.Fill(column, places, (button, sign) => new SideButton(button, sign));
        return column;
    }

    private static Widget Bar()
    {
        var buttons = new Row("Buttons") { Fit = true, Gap = 12 };
        HudButtons.Fill(buttons, HudButtons.Bar, (button, sign) => new MenuButton(button, sign, sign, 156));
        if (buttons.Children.Count == 0) return buttons;
        var bar = new Panel("Bar", barLook) { Anchor = Anchor.Bottom, Offset = new Vector2(0, -Margin), Fit = true, Size = new Vector2(36, 34) };
        bar.Add(buttons);
        return bar;
    }
}
