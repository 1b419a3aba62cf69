namespace LadleLane.Game;

/// <summary>Invites friends with a link, and lists what their coming is rewarded with.</summary>
[Popup(FriendsInfoPopup.popupName)]
public sealed class FriendsInfoPopup : UIPopupCommon
{
    public const string popupName = "Friends Popup";

    private readonly Label inviteCountText = new("inviteCountText") { Size = new Vector2(640, 70), LetterSize = 46, Wraps = false };
    private readonly TextButton goShareBtn = new("goShareBtn", "invite_share") { Anchor = Anchor.Bottom, Offset = new Vector2(0, -44) };
    private readonly List<FriendsItemCell> cells = [];

    [Shown(popupName)]
    public static async Task Show()
    {
        var (page, popup) = await UIPopupCommonExtensions.Show<FriendsInfoPopup>(popupName);
        page.Init();
        popup.Show();
    }

    public static Task Hide() => Popups.Hide(popupName);

    public void Init() => Refresh();

    public void Refresh()
    {
        var account = ServerMy.Info;
        if (account.GamerId != "") UserData.FriendInvite.Follow(account.InvitedUserCount, account.InviteRewardSchemas);
        inviteCountText.SetCatText(TextUtil.Format("friends_count", account.InvitedUserCount));
        foreach (var cell in cells) cell.Refresh();
    }

    public void OnShareClick() => Share().Forget();

    protected override void OnShow()
    {
        base.OnShow();
        ServerMy.Info.OnUpdateUserData += Refresh;
    }

    protected override void OnHide()
    {
        base.OnHide();
        ServerMy.Info.OnUpdateUserData -= Refresh;
    }

    protected override void Build()
    {
        var card = AddCard("invite_title", 1000, 1500);
        var cats = card.AddStage(400).Add(new Row("cats") { Fit = true, Gap = -30, Offset = new Vector2(0, 44), Align = 1 });
        cats.Add(new Exhibit("friend", 240) { Address = "Photo_Cat_Calico" });
        cats.Add(new Exhibit("owner", 290) { Address = "Photo_Coat_Marmalade" });
        cats.Add(new Exhibit("friend", 240) { Address = "Photo_Cat_Socks" });
        var heading = card.Body.Add(new Row("heading") { Anchor = Anchor.Top, Offset = new Vector2(0, 410), Size = new Vector2(900, 100) });
        heading.Add(new Widget("room") { Size = new Vector2(88) });
        heading.Add(inviteCountText).Grow = 1;
        heading.Add(new InfoButton("guideBtn", 88)).AddBehaviour<FriendsGuidePopupButton>();
        card.Body.Add(Rewards());
        card.Body.Add(goShareBtn).Clicked += OnShareClick;
    }

    private ScrollArea Rewards()
    {
        var list = new ScrollArea("rewards") { Anchor = Anchor.Top, Offset = new Vector2(0, 520), Size = new Vector2(920, 750) };
        ((Column)list.Content).Gap = 16;
        foreach (var row in TableDataManager.dicFriendsInviteInfos.Values) cells.Add(list.Content.Add(new FriendsItemCell(row.Index)));
        return list;
    }

    private static async Task Share()
    {
        try
        {
            var invitation = FriendsInviteUtil.Invitation();
            var link = await PlatformServices.Links.Shorten(invitation);
            PlatformServices.ShareSheet.Share(invitation.Title, $"{invitation.Description}\nURL : {link}");
        }
        catch (Exception failed)
        {
            Log.Warn($"There is no link to share: {failed.Message}");
        }
    }
}

/// <summary>Only a server can count who has come.</summary>
[OnHud(HudPlace.Friends)]
public sealed class FriendsInfoPopupButton : PopupOpenButton
{
    protected override void Start() => Object.SetActive(ServerAPI.IsSet);

    protected override Task Open() => FriendsInfoPopup.Show();
}
