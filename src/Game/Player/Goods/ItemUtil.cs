using System.Globalization;

namespace LadleLane.Game;

public static class ItemUtil
{
    extension(NItemUtil)
    {
        /// <summary>An amount of an item, as rewards and prices show it.</summary>
        public static string Write(string itemId, double amount) => Currencies.Find(itemId) is { IsWrittenOut: true }
            ? amount.ToString("0", CultureInfo.InvariantCulture)
            : TextUtil.ToCurrencyString(amount);
    }

    /// <summary>The ids of the title and the text that explain a kind of goods. What belongs to a small game is explained there.</summary>
    public static (string Title, string Content) GetItemGuideText(string itemId) => itemId switch
    {
        "ads_ticket" => GuideTo("ads_ticket"),
        "gold_ticket_1" or "gold_ticket_3" or "gold_ticket_6" => GuideTo("gold_ticket"),
        "recipe_point_ticket_1" or "recipe_point_ticket_3" or "recipe_point_ticket_6" => GuideTo("recipe_ticket"),
        _ when Currencies.Find(itemId) is { IsOfMinigame: false } currency => currency.Guide,
        _ => throw new ArgumentOutOfRangeException(nameof(itemId), itemId, "There is no guide for this item"),
    };

    internal static (string Title, string Content) GuideTo(string goods) => ($"goods_guide_{goods}_title", $"goods_guide_{goods}_content");
}
