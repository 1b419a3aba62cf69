namespace LadleLane.Game;

public static class FriendsInviteUtil
{
    private const int MinimumAndroidVersion = 21;

    public static FriendsInviteInfo? GetInfoByIndex(int index) => TableDataManager.dicFriendsInviteInfos.GetValueOrDefault($"{index}");

    /// <summary>The link leads to the game's page in the store, and says who has sent it.</summary>
    public static LinkRequest Invitation()
    {
        var config = ProjectConfig.Instance;
        var (android, ios) = (Signed(config.androidStorePage), Signed(config.iosStorePage));
        return new LinkRequest(PlatformUtil.IsAndroid ? android : ios, config.linkDomain, config.applicationId, android, ios)
        {
            MinimumAndroidVersion = MinimumAndroidVersion,
            Title = TextUtil.GetLocalizingText("invite_title"),
            Description = TextUtil.GetLocalizingText("invite_message"),
            Picture = config.invitePicture,
        };
    }

    /// <summary>A game without a page of its own sends friends to its server.</summary>
    private static string Signed(string page)
    {
        if (page == "") page = ServerAPI.URL + "/";
        return $"{page}{(page.Contains('?') ? '&' : '?')}invitedby={Uri.EscapeDataString(ServerMy.Info.GamerId)}";
    }
}
