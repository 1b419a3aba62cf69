namespace LadleLane.Game;

/// <summary>The restaurant's money: what a dish sells for, and what all dishes together bring.</summary>
public static partial class FoodUtil
{
    /// <summary>Raised once for each dish sold.</summary>
    public static event Action? OnFoodSellEvent;

    public static void OnFoodSell() => OnFoodSellEvent?.Invoke();

    /// <summary>The percent is applied in single precision, in which all balancing was done; 0 leaves the value untouched.</summary>
    public static float ApplyBonusPrice(float originalPrice, float addPercent) =>
        addPercent == 0 ? originalPrice : originalPrice * (1 + addPercent * 0.01f);

    public static double ApplyBonusPrice(double originalPrice, float addPercent) =>
        addPercent == 0 ? originalPrice : originalPrice * (1 + addPercent * 0.01f);

    public static bool CalcRate(float current, float max) => Chance.Range(1f, max) <= current;

    public static bool CalcRate(int current, int max) => Chance.Range(1, max + 1) <= current;

    public static double GetAllFoodPriceWithUserData() =>
        UserData.Cooking.cookingData.Sum(station => CookingUtil.GetFoodPrice(station.id, station.level));

    public static double GetAllFoodPriceWithUserData_ApplyBuff() => GetAllFoodPriceWithUserData_ApplyBuff([]);

    public static double GetAllFoodPriceWithUserData_ApplyBuff(string additional_buff) =>
        GetAllFoodPriceWithUserData_ApplyBuff([additional_buff]);

    /// <summary>One serving of every dish with its bonuses: what offline gold, tickets and visitors are measured by.</summary>
    public static double GetAllFoodPriceWithUserData_ApplyBuff(List<string> additional_buffs) =>
        UserData.Cooking.cookingData.Sum(station => ApplyBonusPrice(
            CookingUtil.GetFoodPrice(station.id, station.level),
            SumOf([.. GetAbilityListFromFoodId(FoodIdOf(station.id)), .. additional_buffs])));

    public static double GetMostFoodPrice() =>
        UserData.Cooking.cookingData.Select(station => CookingUtil.GetFoodPrice(station.id, station.level)).DefaultIfEmpty().Max();

    [FreshStart]
    public static void InitializeOnLoad() => OnFoodSellEvent = null;

    public static string FoodIdOf(int cookingId) => CookingUtil.GetCookingData(cookingId)?.FoodId ?? "";

    public static float SumOf(List<string> abilities)
    {
        var percent = 0f;
        foreach (var ability in abilities) percent += BuffController.GetTotalAbilityValue(ability, 0);
        return percent;
    }
}
