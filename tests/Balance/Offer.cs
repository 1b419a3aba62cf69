namespace LadleLane.Tests;

/// <summary>Something new that gold alone keeps from the player: a building, a cook, a server, a guest.</summary>
internal sealed record Offer(string Name, double Cost, Action Buy)
{
    /// <summary>The cheapest first.</summary>
    public static List<Offer> All() => [.. Stations().Concat(Tables()).Concat(Staff()).Concat(Guests()).OrderBy(offer => offer.Cost)];

    private static IEnumerable<Offer> Stations() =>
        from dish in CookingUtil.GetAll()
        where CookingUtil.CanUnlock(dish.CookingId, 0)
        select new Offer($"station {dish.CookingId}", dish.BuildGold, () => CookingUtil.Purchase(dish.CookingId));

    private static IEnumerable<Offer> Tables() =>
        from table in TableUtil.GetAll()
        where TableUtil.CanUnlock(table.TableId)
        select new Offer($"table {table.TableId}", table.BuildCost, () => TableUtil.Purchase(table.TableId));

    private static IEnumerable<Offer> Staff() =>
        from role in new[] { CatCategory.Chef, CatCategory.Server }
        from kind in StaffOffer.FirstOfEachKind(role).Select(first => first.FoodType)
        let next = StaffOffer.For(role, kind).ElementAtOrDefault(UserData.Cat.GetCatCountWithFoodType(role, kind))
        where next?.RequiredCatPoints <= UserData.Info.CatPoint
        select new Offer($"staff {role} {kind}", next.EmploymentCost, () => Welcome(role, CatUtil.ServerAndChefPurchase(role, kind)!));

    private static IEnumerable<Offer> Guests()
    {
        if (CatUtil.CanPurchase(CatCategory.Customer, FoodType.NONE) is StatusCode.OK or StatusCode.GOLD_LACK
            && CatUtil.GetNextCustomerData() is { } next)
            yield return new Offer($"guest {next.CustomerId}", next.RecruitCost, () => CatUtil.CustomerPurchase());
    }

    private static void Welcome(CatCategory role, UCatData cat) => G.Msg.Publish(new GlobalMsg.OnPurchaseNewCat(role, cat.idx));
}
