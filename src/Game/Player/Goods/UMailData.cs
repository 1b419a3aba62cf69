namespace LadleLane.Game;

/// <summary>A reward that waits for the player. Title and content are in the player's language already.</summary>
public sealed class UMailData
{
    public string mail_uuid = "";

    /// <summary>UTC, month/day/year hours:minutes:seconds.</summary>
    public string expired_time = "";

    public string title = "";
    public string content = "";

    /// <summary>Twice the amount for watching a film.</summary>
    public bool can_ad_double_reward;

    public bool Received;
    public string itemId = "";
    public double itemCount;

    /// <summary>Mails with a higher one stand higher in the list.</summary>
    public int can_receive_start_level;

    /// <summary>The last area level at which the mail is shown; -1 for no limit.</summary>
    public int can_receive_end_level;

    /// <summary>1 puts the mail at the top.</summary>
    public int force_order;

    public string orderId = "";
    public bool isIap;

    /// <summary>For what the player had earned, and didn't take in time.</summary>
    public static UMailData LeftBehind(string content, RewardData reward, DateTime until) => new()
    {
        mail_uuid = StringUtil.GetRandomStr(50),
        expired_time = TimeText.Write(until),
        title = TextUtil.GetLocalizingText("daily_missing_reward_title"),
        content = content,
        itemId = reward.ItemId,
        itemCount = reward.ItemCount,
        can_receive_start_level = 1,
        can_receive_end_level = 999,
        isIap = true,
    };
}
