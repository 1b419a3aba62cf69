using System.Globalization;

namespace LadleLane.Tests;

/// <summary>
/// With nine zeros too many a price is still a number. So prices rise without wild jumps, and gifts stay near the usual size of their kind.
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
        Gifts(faults, [.. Gift.All()]);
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

    /// <summary>Few cooks and servers are of a kind, with years between them. Who asks for as much Fame as a guest costs about the same.</summary>
    private static void CompareWithGuests(Faults faults, string table, int row, double price, int fame)
    {
        var guest = TableDataManager.dicCustomerInfo.Values.LastOrDefault(guest => guest.RequiredStarCount <= fame)?.RecruitCost ?? price;
        if (price > guest * WildJump || price < guest / WildJump)
            faults.Add(table, row.ToString(), "employment_cost", $"{Short(price)} is far from a guest's {Short(guest)} for as much Fame");
    }

    private static void Gifts(Faults faults, List<Gift> all)
    {
        foreach (var gift in all.Where(gift => gift.Item != "gold"))
        {
            var same = all.Where(other => other.Item == gift.Item && other.Table == gift.Table).ToList();
            if (same.Count < Enough) same = [.. all.Where(other => other.Item == gift.Item)];
            var usual = same.Select(other => other.Count).Order().ElementAt(same.Count / 2);
            if (gift.Count > usual * Generous)
                faults.Add(gift.Table, gift.Row, gift.Column, $"{Short(gift.Count)} {gift.Item} is far more than the usual {Short(usual)}");
        }
    }

    private static string Short(double number) => number.ToString("G4", CultureInfo.InvariantCulture);
}

/// <summary>What a player gets for a deed, a day or a step, wherever it is written.</summary>
internal sealed record Gift(string Table, string Row, string Column, string Item, double Count)
{
    public static IEnumerable<Gift> All() =>
    [
        .. Of(TableDataManager.dicGuideMissionInfo, "reward_count", row => (row.RewardItemId, row.RewardCount)),
        .. Of(TableDataManager.dicAchievementInfo, "reward_item_count", row => (row.RewardItemId, row.RewardItemCount)),
        .. Of(TableDataManager.dicDailyMissionInfo, "reward_item_count", row => (row.RewardItemId, row.RewardItemCount)),
        .. Of(TableDataManager.dicAttendanceInfo, "free_item_count", row => (row.FreeItemId, row.FreeItemCount)),
        .. Of(TableDataManager.dicAttendanceInfo, "paid_item1_count", row => (row.PaidItem1Id, row.PaidItem1Count)),
        .. Of(TableDataManager.dicAttendanceInfo, "paid_item2_count", row => (row.PaidItem2Id, row.PaidItem2Count)),
        .. Of(TableDataManager.dicSeasonEventAttendanceData, "reward_item_count", row => (row.RewardItemId, row.RewardItemCount)),
        .. Of(TableDataManager.dicFriendsInviteInfos, "reward_count", row => (row.ItemId, row.RewardCount)),
        .. Of(TableDataManager.dicThiefMoleGift, "reward_item_count", row => (row.RewardItemId, row.RewardItemCount)),
        .. Of(TableDataManager.dicOnigiriGacha, "reward_item_count", row => (row.RewardItemId, row.RewardItemCount)),
        .. TableDataManager.dicPassDataInfo.SelectMany(step => (step.Value.RewardItemIds ?? []).Zip(step.Value.RewardItemCounts ?? [],
            (item, count) => new Gift(nameof(PassDataInfo), step.Key, "reward_item_counts", item, count))),
    ];

    private static IEnumerable<Gift> Of<T>(Table<T> table, string column, Func<T, (string? Item, double Count)> gift) where T : class =>
        table.Select(row => (row.Key, Gift: gift(row.Value)))
            .Select(row => new Gift(typeof(T).Name, row.Key, column, row.Gift.Item ?? "", row.Gift.Count));
}
