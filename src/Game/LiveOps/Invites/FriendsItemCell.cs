namespace LadleLane.Game;

/// <summary>One reward for inviting friends. Whether it is earned is for the server to say, which also hands it out.</summary>
public sealed class FriendsItemCell : ListCell
{
    private readonly TextButton progressBtn, finishBtn;
    private readonly InfoButton infoBtn = new("infoBtn", 64) { Anchor = Anchor.TopLeft, Offset = new Vector2(2, -8) };
    private readonly FriendsInviteInfo info;

    public FriendsItemCell(int index) : base($"reward{index}")
    {
        info = FriendsInviteUtil.GetInfoByIndex(index)!;
        Add(infoBtn).Clicked += OnClickInfo;
        progressBtn = AddButton("progressBtn", "");
        progressBtn.Clicked += OnClick;
        finishBtn = AddButton("finishBtn", "invite_received");
        finishBtn.Enabled = false;
    }

    public int Index => info.Index;

    public int ReceivedCount => UserData.FriendInvite.GetReceivedCount(Index);

    private bool HasDetail => !string.IsNullOrWhiteSpace(info.DetailImage) && !string.IsNullOrWhiteSpace(info.Content1Text);

    public bool HasLimitReceived() => ReceivedCount > 0;

    public new void Refresh()
    {
        var item = NItemUtil.GetItemInfo(info.ItemId)!;
        Title.SetCatText(TextUtil.GetLocalizingText(item.ItemLocalName) + $"X{info.RewardCount}".Color().Green);
        Detail.SetCatText(TextUtil.Format("invite_needs", info.RequiredCount));
        AssetAddressUtil.LoadBundleSpriteApply(Picture, item.ItemIconImage);
        infoBtn.SetActive(HasDetail);
        finishBtn.SetActive(HasLimitReceived());
        progressBtn.SetActive(!HasLimitReceived());
        ShowProgress(UserData.FriendInvite.inviteCount);
    }

    public void OnClick()
    {
        if (!HasLimitReceived()) Claim().Forget();
    }

    public void OnClickInfo()
    {
        if (HasDetail) FriendsRewardDetailPopup.Show(Index).Forget();
    }

    public Task<ServerCommonRsp> Receive() => ServerCall.Require(ServerAPI.GET_INVITE_REWARD, new() { ["index"] = Index });

    private void ShowProgress(int count)
    {
        var isEarned = count >= info.RequiredCount;
        progressBtn.Colour = isEarned ? ButtonColour.Green : ButtonColour.Brown;
        progressBtn.Text = $"{(isEarned ? TextUtil.GetLocalizingText("rewarding") + "\n" : "")}{count}/{info.RequiredCount}";
    }

    private async Task Claim()
    {
        LoadingIndicator.Show(LoadingIndicatorFlag.FriendsItem);
        try
        {
            await Receive();
            SoundController.PlaySfx(eSFX.SFX_Mission_Receive, true);
        }
        catch (ServerRequestFailedException refused)
        {
            Log.Warn(refused.Message);
            ScreenSound.Refusal();
        }
        finally
        {
            LoadingIndicator.Hide(LoadingIndicatorFlag.FriendsItem);
            Refresh();
        }
    }
}
