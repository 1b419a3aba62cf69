namespace LadleLane.Game;

public sealed partial class UserShop
{
    /// <summary>Mails what the player's packages bring today, as far as it has not come yet.</summary>
    public void CheckDailyReward()
    {
        foreach (var monthly in ListMonthly)
            if (monthly.DeliversToday) CheckAndGiveDailyReward(monthly.shop_idx);
        if (!AdSkip && BestAdTickets() is { } tickets) CheckAndGiveDailyReward(tickets.shop_idx);
    }

    public void CheckAndGiveDailyReward(string shopIdx)
    {
        if (ShopUtil.GetShopPackageInfo(shopIdx) is not { } package) return;
        var received = shopIdx + "_received";
        UserData.Info.ResetDailyContentDataIfCan();
        if (UserData.Info.GetDailyContentsCount(received, 0) != 0) return;
        UserData.Info.SetDailyContentsCount(received, 1);
        MailGoods(package, package.DailyMailTitleText, package.DailyShopRewardIdList);
    }

    /// <summary>Of all ad-ticket packages only the better one goes on bringing tickets.</summary>
    private UPurchaseData? BestAdTickets()
    {
        var tickets = ListPurchase.FindAll(purchase => purchase.Info?.PackageType == nameof(ePackageType.ads_ticket));
        return tickets.FindLast(purchase => purchase.shop_idx.Contains('2'))
               ?? tickets.FindLast(purchase => purchase.shop_idx.Contains('1'));
    }

    private static void MailGoods(ShopPackageInfo package, string? titleId, string[]? goods, int times = 1)
    {
        foreach (var id in goods ?? [])
        {
            if (ShopUtil.GetShopRewardInfo(id) is { } line) UserData.Mail.AddMail(PackageMail(package, titleId, line, times));
            else Log.Error($"Shop package '{package.Id}' names '{id}', which does not exist");
        }
    }

    private static UMailData PackageMail(ShopPackageInfo package, string? titleId, ShopRewardInfo line, int times) => new()
    {
        mail_uuid = Chance.NewId().ToString(),
        expired_time = TimeText.Write(TimeUtil.Now.AddYears(10)),
        title = TextUtil.GetLocalizingText(titleId),
        content = TextUtil.GetLocalizingText(package.MailContentText),
        itemId = line.AllItemId,
        itemCount = times * line.ShopRewardCount,
        can_receive_end_level = 9999,
        isIap = true,
    };
}
