using System.Globalization;

namespace LadleLane.Game;

/// <summary>The icons that texts can hold; their names are the addresses of the pictures.</summary>
public enum TextSpriteId
{
    icon_gold = 0,
    icon_dia = 1,
    g_ticket_limit = 30008,
    g_ticket_gold = 30009,
    g_ticket_dia = 30010,
    icon_catpoint = 30011,
    icon_ads = 30012,
    icon_cat_leaf = 30013,
    icon_recipe = 30014,
    icon_gold_ticket_1 = 30015,
    icon_gold_ticket_3 = 30016,
    icon_gold_ticket_6 = 30017,
    icon_recipe_point_ticket_1 = 30018,
    icon_recipe_point_ticket_3 = 30019,
    icon_recipe_point_ticket_6 = 30020,
    icon_ads_ticket = 30021,
    icon_candy = 30022,
}

/// <summary>Prices with their icon, as buttons show them.</summary>
public static class TextSpriteUtil
{
    /// <summary>Nothing to pay reads "free", unless a plain 0 is wanted.</summary>
    public static string ToSpriteText(
        TextSpriteId spriteId, double count, bool spritePosFront, bool doNotChangeCountZeroToString = false) =>
        ToSpriteText(spriteId, Amount(spriteId, count, doNotChangeCountZeroToString), spritePosFront);

    public static string ToSpriteText(TextSpriteId spriteId, string str, bool spritePosFront) =>
        spritePosFront ? $"<sprite name={EnumToString(spriteId)}> {str}" : $"{str} <sprite name={EnumToString(spriteId)}>";

    public static string ToSpriteText(int itemId, int count, bool spritePosFront) =>
        ToSpriteText((TextSpriteId)itemId, (double)count, spritePosFront);

    /// <summary>What something costs in gold: rounded up to a whole number, since the purse hides its fractions too.</summary>
    public static string PriceInGold(double price) => Amount(TextSpriteId.icon_gold, Math.Ceiling(price), keepZero: false);

    /// <summary>An amount behind the icon of its item; the amount alone where texts can't hold that icon.</summary>
    public static string WithIconOf(string itemId, double count) =>
        IconOf(itemId) is { } icon ? ToSpriteText(icon, count, true) : count.ToString(CultureInfo.InvariantCulture);

    public static TextSpriteId? IconOf(string itemId) =>
        Enum.TryParse<TextSpriteId>(NItemUtil.GetItemInfo(itemId)?.ItemIconImage, ignoreCase: true, out var icon) ? icon : null;

    public static string EnumToString(TextSpriteId spriteId) => MyEnumUtil<TextSpriteId>.ToString(spriteId);

    private static string Amount(TextSpriteId spriteId, double count, bool keepZero)
    {
        if (count == 0 && !keepZero) return TextUtil.GetLocalizingText("FREE");
        return spriteId == TextSpriteId.icon_dia ? count.ToString(CultureInfo.InvariantCulture) : TextUtil.ToCurrencyString(count);
    }
}
