namespace LadleLane.Tests;

/// <summary>
/// No guest pays before there is a station and a table. So the starting gold buys the station, nothing else can take it away
/// before that, and the table is still there to be had when all the rest has gone into the dish.
/// </summary>
internal static class StartingGoldRules
{
    private const string Trap = "a newcomer could spend the starting gold on this before building a station, and would never earn any";

    private static int Gold => DefaultUtil.GetDefaultIntValue("default_gold");

    public static void Run(Faults faults)
    {
        faults.Of(TableDataManager.dicCookingInfo)
            .Each("build_gold", dish => dish.CookingId != CookingUtil.FirstStation
                || dish.BuildGold + CookingUtil.GetTargetLevelRequiredGold(dish.CookingId, 0) <= Gold,
                "\"default_gold\" must pay for the first station and its first upgrade");
        Tables(faults);
        Cats(faults);
    }

    private static void Tables(Faults faults)
    {
        faults.Of(TableDataManager.dicTableInfo)
            .Each("build_cost", table => !IsFirst(table) || table.BuildCost == 0,
                "the first table is free, or a newcomer who has improved the dish instead is stuck")
            .Each("build_cost", table => IsFirst(table) || table.BuildCost > Gold, Trap)
            .Each("default_cost", table => !IsFirst(table) || table.DefaultCost + table.DefaultCost * table.TableNumber > Gold, Trap);
        var looks = TableUtil.GetTableData(TableUtil.FirstTable)?.ShapeList ?? [];
        faults.Of(TableDataManager.dicShapeInfo)
            .Each("shape_buy_cost",
                look => look.ShapeBuyType != (int)ShapeBuyType.Gold || !looks.Contains(look.ShapeId) || IsSafe(look.ShapeBuyCost), Trap);

        static bool IsFirst(TableInfo table) => table.TableId == TableUtil.FirstTable;
    }

    /// <summary>Cat points come from stations, so whoever asks for some comes later anyway.</summary>
    private static void Cats(Faults faults)
    {
        faults.Of(TableDataManager.dicCustomerInfo)
            .Each("recruit_cost", guest => guest.RequiredStarCount > 0 || IsSafe(guest.RecruitCost), Trap);
        faults.Of(TableDataManager.dicChefInfo)
            .Each("employment_cost", chef => chef.RequiredStarCount > 0 || IsSafe(chef.EmploymentCost), Trap);
        faults.Of(TableDataManager.dicWaiterfInfo)
            .Each("employment_cost", server => server.RequiredStartCount > 0 || IsSafe(server.EmploymentCost), Trap);
    }

    private static bool IsSafe(double price) => price == 0 || price > Gold;
}
