using System.Globalization;

namespace LadleLane.Tests;

/// <summary>
/// With nine zeros too many a price is still a number. So prices rise without wild jumps, and what is given or asked in gems and the like
/// stays near the usual.
/// </summary>
internal static class ProportionRules
{
    /// <summary>A new part of the street may cost a thousand times as much as the last.</summary>
    private const double WildJump = 2000;

    private const double Generous = 20;

    /// <summary>With fewer of an item than this, a table can't tell what it usually gives.</summary>
    private const int Enough = 5;

    public static void Run(Faults faults)
    {
        Rise(faults, TableDataManager.dicCustomerInfo, "recruit_cost", guest => guest.RecruitCost);
        Rise(faults, TableDataManager.dicCookingInfo, "build_gold", dish => dish.BuildGold);
        Rise(faults, TableDataManager.dicTableInfo, "build_cost", table => table.BuildCost);
        Rise(faults, TableDataManager.dicTableInfo, "default_cost", table => table.DefaultCost);
        foreach (var chef in TableDataManager.dicChefInfo.Values)
            CompareWithGuests(faults, nameof(ChefInfo), chef.ChefId, chef.EmploymentCost, chef.RequiredStarCount);
        foreach (var server in TableDataManager.dicWaiterfInfo.Values)
            CompareWithGuests(faults, nameof(WaiterInfo), server.WaiterId, server.EmploymentCost, server.RequiredStartCount);
        Compare(faults, [.. Amount.Gifts()]);
        Compare(faults, [.. Amount.Prices()]);
    }

    private static void Rise<T>(Faults faults, Table<T> table, string column, Func<T, double> price) where T : class
    {
        double last = 0;
        foreach (var (key, row) in table)
        {
            var now = price(row);
            if (now < last) faults.Add(typeof(T).Name, key, column, $"{Short(now)} is less than the row before asks, {Short(last)}");
            if (last > 0 && now > last * WildJump)
                faults.Add(typeof(T).Name, key, column, $"{Short(now)} is a wild jump from the row before, {Short(last)}");
            last = now;
        }
    }

    /// <summary>
    /// Cooks and servers of a kind are few and far between, but who asks for as much Fame as a guest costs about as much.
    /// </summary>
    private static void CompareWithGuests(Faults faults, string table, int row, double price, int fame)
    {
        var guest = TableDataManager.dicCustomerInfo.Values.LastOrDefault(guest => guest.RequiredStarCount <= fame)?.RecruitCost ?? price;
        if (price > guest * WildJump || price < guest / WildJump)
            faults.Add(table, row.ToString(), "employment_cost", $"{Short(price)} is far from a guest's {Short(guest)} for as much Fame");
    }

    private static void Compare(Faults faults, List<Amount> all)
    {
        foreach (var one in all)
        {
            var same = all.Where(other => other.Item == one.Item && other.Table == one.Table).ToList();
            if (same.Count < Enough) same = [.. all.Where(other => other.Item == one.Item)];
            var usual = same.Select(other => other.Count).Order().ElementAt(same.Count / 2);
            if (one.Count > usual * Generous)
                faults.Add(one.Table, one.Row, one.Column, $"{Short(one.Count)} {one.Item} is far more than the usual {Short(usual)}");
        }
    }

    private static string Short(double number) => number.ToString(number < 1e6 ? "0.##" : "G4", CultureInfo.InvariantCulture);
}
