namespace LadleLane.Game;

/// <summary>One of the player's goods, for screens that hide the street's own counters.</summary>
public sealed class GoodsPill : Widget
{
    public GoodsPill(GoodsType type) : base(type.ToString())
    {
        var pill = Add(new CurrencyPill("pill", type, 260));
        (Size, Icon) = (pill.Size, pill.Icon);
    }

    /// <summary>Where goods fly to.</summary>
    public Picture Icon { get; }
}
