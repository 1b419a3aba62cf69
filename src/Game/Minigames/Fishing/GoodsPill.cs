namespace LadleLane.Game;

/// <summary>One of the player's goods, for screens that hide the street's own counters.</summary>
public sealed class GoodsPill : Widget
{
    public GoodsPill(GoodsType type) : base(type.ToString()) => Size = Add(new CurrencyPill("pill", type, 260)).Size;
}
