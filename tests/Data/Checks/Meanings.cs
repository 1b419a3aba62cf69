using System.Collections;

namespace LadleLane.Tests;

/// <summary>What a column's value must lead to. An empty text leads nowhere and is fine, except as a key.</summary>
internal static class Meanings
{
    private static readonly string[] shared =
    [
        "chef_cook_speed", "main_chef_cook_speed", "customer_move_speed", "chef_move_speed", "waiter_move_speed", "main_chef_move_speed",
        "cook_perfect_food_rate", "customer_eat_speed", "cooking_upgrade",
        "waiter_tip_rate", "waiter_fried_tip_rate", "waiter_sushi_tip_rate",
        "waiter_noodle_tip_rate", "waiter_dessert_tip_rate", "waiter_bowl_tip_rate", "waiter_sashimi_tip_rate", "customer_tip",
        "offline_times", "offline_earning", "ads_earning", "ads_booster", "ads_earning_times", "piggy_bank_earnings", "fishing_bait_limit",
        "fishing_needle", "fishing_research_speed", "fishing_bait_charging_speed", "fishing_skill",
    ];

    /// <summary>Every bonus that a rule of the game reads.</summary>
    public static IEnumerable<string> Abilities => shared.Concat(TableDataManager.dicCookingInfo.Values
        .SelectMany(dish => FoodUtil.GetAbilityListFromFoodId(dish.FoodId, CatCategory.Owner)));

    public static string? Fault(MeaningAttribute meaning, string value, WrittenRow row) => meaning switch
    {
        KeyAttribute => value == row.Key ? null : $"says \"{value}\", but the row's key is \"{row.Key}\"",
        _ when value == "" => null,
        RowOfAttribute other => Rows(other.Table).Contains(value) ? null : $"{other.Table} has no row \"{value}\"",
        ItemIdAttribute => TableDataManager.dicAllItemInfo.ContainsKey(value) ? null : $"there is no item \"{value}\"",
        TextIdAttribute => TableDataManager.dicLocalizeInfo.ContainsKey(value) ? null : $"there is no text \"{value}\"",
        AbilityIdAttribute => Abilities.Contains(value) ? null : $"no rule knows the ability \"{value}\"",
        PictureAttribute => HasPicture(value) ? null : $"there is no picture \"{value}\"",
        TemplateAttribute => Assets.Has<ObjectTemplate>(value) || Assets.Has<Material>(value) ? null : $"there is no object \"{value}\"",
        ClipAttribute => Assets.Has<Clip>(value) ? null : $"there is no animation \"{value}\"",
        SoundAttribute => Sounds.GroupNames.Contains(value) ? null : $"there is no sound \"{value}\"",
        FontsAttribute =>
            Assets.Has<FontFace>(value) || FontUtil.LoadMaterial(value) is not null ? null : $"there is no font or material \"{value}\"",
        _ => null,
    };

    private static bool HasPicture(string address) => Assets.Has<Sprite>(address)
        || (address.StartsWith("Photo_") && (Assets.Has<ObjectTemplate>(address[6..]) || Assets.Has<Material>(address[6..])));

    private static IEnumerable<string> Rows(TableID table) => typeof(TableDataManager).GetProperties()
        .Where(property => property.PropertyType.GetGenericArguments() is [{ } row] && row.Name == table.ToString())
        .SelectMany(property => ((IDictionary)property.GetValue(null)!).Keys.Cast<string>());
}
