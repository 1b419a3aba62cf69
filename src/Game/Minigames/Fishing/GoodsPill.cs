namespace LadleLane.Game;

/// <summary>One of the player's goods, for screens that hide the street's own counters.</summary>
public sealed class GoodsPill : Widget
{
    public GoodsPill(GoodsType type, string icon) : base(type.ToString())
    {
        var pill = Add(new CurrencyPill("pill", icon, 260));
        pill.AddBehaviour(new GoodsDetector { goodsType = type, text = pill.Amount });
        Size = pill.Size;
    }
}
