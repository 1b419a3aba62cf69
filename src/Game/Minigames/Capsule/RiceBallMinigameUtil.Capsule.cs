namespace LadleLane.Game;

public static partial class RiceBallMinigameUtil
{
    /// <summary>Draws what a capsule holds and changes nothing.</summary>
    public static (RewardData Prize, int Rarity) GetGachaOne()
    {
        var row = GachaRowAt(Chance.Range(0f, TableDataManager.dicOnigiriGacha.Values.Sum(row => row.Probability)));
        return (new RewardData(row.RewardItemId, row.RewardItemCount * UnitOf(row.RewardItemId)), row.Rarity);
    }

    internal static OnigiriGacha GachaRowAt(float roll) =>
        WeightedDraw.At(TableDataManager.dicOnigiriGacha.Values, row => row.Probability, roll)!;

    /// <summary>Gold and recipe points are counted in minutes of income, so that a prize keeps its worth as the street grows.</summary>
    private static double UnitOf(string itemId) => itemId switch
    {
        "gold" => FoodUtil.GetGoldTicketPrice(),
        "recipe_point" => TableUtil.GetAllRecipePoint(),
        _ => 1,
    };
}
