namespace LadleLane.Game;

/// <summary>A closer look at an animal friend that comes for invitations.</summary>
[Popup(FriendsRewardDetailPopup.popupName)]
public sealed class FriendsRewardDetailPopup : UIPopupCommon
{
    public const string popupName = "Friends Reward Detail Popup";

    private readonly PopupCard card = new("", 900, 1080);
    private readonly Exhibit imgItemIcon = new("imgItemIcon", 360) { Offset = new Vector2(0, 36) };
    private readonly Label content1Text = new("content1Text") { Size = new Vector2(780, 120), LetterSize = 40 };
    private readonly Label content2Text = new("content2Text") { Anchor = Anchor.Fill, Size = new Vector2(-60, -16), LetterSize = 42 };
    private readonly Label countText = new("countText") { LetterSize = 46 };
    private readonly Label requiredCountText = new("requiredCountText") { LetterSize = 46 };
    private FriendsInviteInfo info = null!;

    public int ReceivedCount => ServerMy.Info.InviteRewardSchemas.FindLast(reward => reward.idx == info.Index)?.receivedCount ?? 0;

    public static async Task Show(int friendsIndex)
    {
        var (page, popup) = await UIPopupCommonExtensions.Show<FriendsRewardDetailPopup>(popupName);
        page.Init(friendsIndex);
        popup.Show();
    }

    public static Task Hide() => Popups.Hide(popupName);

    public void Init(int friendsIndex)
    {
        info = FriendsInviteUtil.GetInfoByIndex(friendsIndex)!;
        Refresh();
    }

    public void Refresh()
    {
        card.Title = NItemUtil.GetItemInfo(info.ItemId)!.ItemLocalName;
        imgItemIcon.Address = info.DetailImage;
        countText.SetCatText($"{ReceivedCount}/1");
        content1Text.SetCatText(TextUtil.GetLocalizingText(info.Content1Text));
        content2Text.SetCatText(TextUtil.Format(info.Content2Text!, UserAnimalFriend.RowOf(info.ItemId)!.Value));
        requiredCountText.SetCatText($"{ServerMy.Info.InvitedUserCount}/{info.RequiredCount}");
    }

    protected override void Build()
    {
        AddCard(card).AddStage(480).Add(imgItemIcon);
        var page = card.Body.Add(new Column("page") { Anchor = Anchor.FillBottom, Size = new Vector2(-60, 580), Gap = 30 });
        page.Add(content1Text);
        page.Add(new Panel("ability", Looks.Field) { Size = new Vector2(780, 150) }).Add(content2Text);
        var counts = page.Add(new Row("counts") { Fit = true, Gap = 20 });
        counts.Add(new Picture("friends", "hud_friends") { Size = new Vector2(96) });
        counts.Add(requiredCountText);
        counts.Add(new Widget("room") { Size = new Vector2(80) });
        counts.Add(new Picture("received", "gift") { Size = new Vector2(88) });
        counts.Add(countText);
    }

    [Shown(popupName)]
    private static Task ShowSample() =>
        Show(TableDataManager.dicFriendsInviteInfos.Values.First(row => !string.IsNullOrEmpty(row.DetailImage)).Index);
}
