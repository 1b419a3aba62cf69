namespace LadleLane.Game;

/// <summary>Promotion products: presents that are ordered at the store, outside the game.</summary>
public static class PlayPointUtil
{
    private const int DaysToClaim = 7;

    /// <summary>Mails the contents, once an order. True when they are on the disk and the store may forget the order.</summary>
    public static async Task<bool> CheckAndReward(string pid, string orderId)
    {
        if (!UserData.PlayPoint.CheckOrderId(orderId))
        {
            var package = ShopUtil.GetShopPackageInfo(pid) ?? throw new ArgumentException($"No shop package is called '{pid}'");
            var mails = ShopUtil.GetContents(package.ShopRewardIdList).Select(line => Mail(package, line, orderId)).ToList();
            UserData.PlayPoint.AddProductId(pid, orderId);
            UserData.Mail.AddMail(mails);
            mails.ForEach(_ => MessagePopup.Show("buy_playpoint_text"));
        }
        return await UserData.SaveAll();
    }

    public static async Task TryShowPopup(RewardData rewardData)
    {
        if (!Popups.IsUp(PlayPointRewardPopup.popupName)) await PlayPointRewardPopup.Show();
        (await UIPopupCommonExtensions.Get<PlayPointRewardPopup>(PlayPointRewardPopup.popupName))!.AddRewardData(rewardData);
    }

    private static UMailData Mail(ShopPackageInfo package, ShopRewardInfo line, string orderId) => new()
    {
        mail_uuid = Chance.NewId().ToString(),
        expired_time = TimeText.Write(TimeUtil.Now.AddDays(DaysToClaim)),
        title = TextUtil.GetLocalizingText(package.MailTitleText),
        content = TextUtil.GetLocalizingText(package.MailContentText),
        itemId = line.AllItemId,
        itemCount = line.ShopRewardCount,
        can_receive_end_level = 9999,
        orderId = orderId,
    };
}
