namespace LadleLane.Game;

/// <summary>A cook or server for hire, whichever table it stands in.</summary>
public sealed record StaffOffer(string NameText, string ExplainText, string IconImage, double EmploymentCost, int RequiredCatPoints)
{
    /// <summary>In the order in which they are hired.</summary>
    public static List<StaffOffer> For(CatCategory role, FoodType foodType) => role == CatCategory.Chef
        ? [.. TableDataManager.dicChefInfo.Values.Where(row => row.FoodType == (int)foodType)
            .Select(row => new StaffOffer(row.NameText, row.ExplainText, row.IconImage, row.EmploymentCost, row.RequiredStarCount))]
        : [.. TableDataManager.dicWaiterfInfo.Values.Where(row => row.FoodType == (int)foodType)
            .Select(row => new StaffOffer(row.NameText, row.ExplainText, row.IconImage, row.EmploymentCost, row.RequiredStartCount))];
}
