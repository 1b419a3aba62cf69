namespace LadleLane.Game;

public sealed partial class MainCanvasController
{
    public const float Margin = 24;

    /// <summary>The words under the side buttons are wider than the buttons.</summary>
    private const float SideMargin = 36;

    /// <summary>Far enough that no button looks in from outside the window.</summary>
    private const float AwayBy = 300;

    private readonly Canvas hud = new("HUD");

    public HudDrawer Drawer { get; } = new();

    public IUnfolds? Unfolded => hud.Below().OfType<IUnfolds>().FirstOrDefault(part => part.IsOpen);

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
        foreach (var upper in (Widget[])[goods, more, area]) upper.AddBehaviour(new SlidesAway(new Vector2(0, -AwayBy)));
        foreach (var outer in (Widget[])[right, corner, Drawer]) outer.AddBehaviour(new SlidesAway(new Vector2(AwayBy, 0)));
        left.AddBehaviour(new SlidesAway(new Vector2(-AwayBy, 0)));
        bottom.AddBehaviour(new SlidesAway(new Vector2(0, 2 * AwayBy)));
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
        var row = Counters("Goods", Margin, areRare: false);
        row.Find(nameof(GoodsType.Gold))!.AddBehaviour(new GoldChangeDetector { RowBelow = below });
        EffectController.Instance?.GoodsEffect = GoodsParticleEffect.Template;
        return row;
    }

    private static Row RareGoods()
    {
        var row = Counters("Rare Goods", Margin + 100, areRare: true);
        row.AddBehaviour(new ShownWhenOwned([.. row.Children.Select(pill => pill.Get<GoodsDetector>()!)]));
        return row;
    }

    private static Row Counters(string name, float top, bool areRare)
    {
        var row = new Row(name)
        {
            Anchor = Anchor.FillTop,
            Offset = new Vector2(0, top),
            Size = new Vector2(-2 * Margin, 80),
            Gap = 12,
            Align = 0,
        };
        foreach (var currency in Currencies.All)
        {
            if (currency is not { Type: { } type, Counter: { } counter } || counter.IsRare != areRare) continue;
            var pill = row.Add(new CurrencyPill(type.ToString(), type, counter.Width));
            EffectController.Instance?.Counters[currency.Id] = pill.Icon;
        }
        return row;
    }

    private static Column Side(string name, Anchor corner, HudGroup group)
    {
        var column = new Column(name) { Anchor = corner, Fit = true, Align = corner.Pivot.X };
        column.Offset = new Vector2(corner == Anchor.TopLeft ? SideMargin : -SideMargin, 222);
        HudPlaces.Fill(column, group);
        return column;
    }
}
