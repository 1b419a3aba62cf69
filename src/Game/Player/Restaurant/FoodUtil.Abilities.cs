namespace LadleLane.Game;

public static partial class FoodUtil
{
    private const string AllEarnings = "all_earnings";

    /// <summary>Street food is never cooked by the owner cat. The ids stand in tables and saves, spelling included.</summary>
    private static readonly Dictionary<string, (string? CookedByOwner, string Dish)> abilities = new()
    {
        ["malcha"] = ("main_chef_malcha_dessert", "malcha_dessert_earings"),
        ["salmon"] = ("main_chef_salmon_sushi", "salmon_sushi_earnings"),
        ["gyudon"] = ("main_chef_gyudon_bowl", "gyudon_bowl_earings"),
        ["tuna_sashimi"] = ("main_chef_tuna_sashimi", "tuna_sashimi_earings"),
        ["boongur"] = (null, "boongur_earings"),
        ["tuna"] = ("main_chef_tuna_sushi", "tuna_sushi_earnings"),
        ["japanese_sweets"] = ("main_chef_japanese_sweets_dessert", "japanese_sweets_dessert_earings"),
        ["eel"] = ("main_chef_eel_bowl", "eel_bowl_earings"),
        ["yukhoe"] = ("main_chef_yukhoe_bowl", "yukhoe_bowl_earings"),
        ["takoyaki"] = (null, "takoyaki_earings"),
        ["denjang"] = ("main_chef_denjang_noodle", "denjang_noodle_earnings"),
        ["udon"] = ("main_chef_udon_noodle", "udon_noodle_noodle_earings"),
        ["wagyu"] = ("main_chef_wagyu_sushi", "wagyu_sushi_earnings"),
        ["kakigori"] = (null, "kakigori_earings"),
        ["maple"] = ("main_chef_maple_fried", "maple_fried_earnings"),
        ["shrimp"] = ("main_chef_shrimp_fried", "shrimp_fried_earnings"),
        ["octopus"] = ("main_chef_octopus_sashimi", "octopus_sashimi_earings"),
        ["lobster"] = ("main_chef_lobster_sashimi", "lobster_sashimi_earings"),
        ["buckwheat"] = ("main_chef_buckwheat_noodle", "buckwheat_noodle_earnings"),
        ["combination"] = ("main_chef_combination_fried", "combination_fried_earnings"),
        ["mandu"] = ("main_chef_mandu_dessert", "mandu_dessert_earings"),
    };

    /// <summary>The bonuses that raise a dish's price.</summary>
    public static List<string> GetAbilityListFromFoodId(string foodId, CatCategory? chefCatType = null)
    {
        if (!abilities.TryGetValue(foodId, out var ids)) return [AllEarnings];
        return chefCatType == CatCategory.Owner && ids.CookedByOwner is { } own ? [own, ids.Dish, AllEarnings] : [ids.Dish, AllEarnings];
    }
}
