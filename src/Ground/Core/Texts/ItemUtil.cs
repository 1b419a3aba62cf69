/*
 * Maps an item id to the two text ids of its guide. Tickets of one kind share a guide whatever
 * their number, and an id without an arm throws, so new goods need one here.
 */
namespace LadleLane.Game;

public static class ItemUtil
{
    /// <summary>The ids of the title and the text that explain a kind of goods.</summary>
    public static (string Title, string Content) GetItemGuideText(string itemId) => itemId switch
    {
        "gold" => Guide("gold"),
        "gem" => Guide("gem"),
        "catpoint" => ("goods_guide_cat_point_title", "goods.guide_cat_point_content"),
        "cat_leaf" => Guide("cat_leaf"),
        "recipe_point" => Guide("recipe"),
        "ads_ticket" => Guide("ads_ticket"),
        "gold_ticket_1" or "gold_ticket_3" or "gold_ticket_6" => Guide("gold_ticket"),
        "recipe_point_ticket_1" or "recipe_point_ticket_3" or "recipe_point_ticket_6" => Guide("recipe_ticket"),
        _ => throw new ArgumentOutOfRangeException(nameof(itemId), itemId, "There is no guide for this item"),
    };

    /// <summary>
    /// Both ids follow from one word: "gem" gives "goods_guide_gem_title" and
    /// "goods_guide_gem_content".
    /// </summary>
    private static (string, string) Guide(string goods) => ($"goods_guide_{goods}_title", $"goods_guide_{goods}_content");
}
