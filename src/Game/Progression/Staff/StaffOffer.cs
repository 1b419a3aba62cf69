namespace LadleLane.Game;

/// <summary>A cook or server for hire, whichever table it stands in.</summary>
public sealed record StaffOffer(
    FoodType FoodType, string NameText, string ExplainText, string IconImage, double EmploymentCost, int RequiredCatPoints)
{
    /// <summary>In the order in which they are hired.</summary>
    public static List<StaffOffer> For(CatCategory role, FoodType foodType) => [.. All(role).Where(offer => offer.FoodType == foodType)];

    /// <summary>These give their kind its name and its face.</summary>
    public static IEnumerable<StaffOffer> FirstOfEachKind(CatCategory role) => All(role).DistinctBy(offer => offer.FoodType);

    private static IEnumerable<StaffOffer> All(CatCategory role) => role == CatCategory.Chef
        ? TableDataManager.dicChefInfo.Values.Select(row =>
            new StaffOffer((FoodType)row.FoodType, row.NameText, row.ExplainText, row.IconImage, row.EmploymentCost, row.RequiredStarCount))
        : TableDataManager.dicWaiterfInfo.Values.Select(row =>
            new StaffOffer(
                (FoodType)row.FoodType, row.NameText, row.ExplainText, row.IconImage, row.EmploymentCost, row.RequiredStartCount));
}
