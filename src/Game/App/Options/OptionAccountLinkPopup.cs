namespace LadleLane.Game;

/// <summary>Ties a guest's account to one of the platform's. The reward that it shows is the server's to give.</summary>
[Popup(OptionAccountLinkPopup.popupName)]
public sealed class OptionAccountLinkPopup : UIPopupCommon
{
    public const string popupName = "Options Account Link Popup";

    private readonly TextButton googleObject = Way("googleObject", "login_game_service"), appleObject = Way("appleObject", "login_apple");
    private readonly Label firstRewardCountText = new("firstRewardCountText") { LetterSize = 96, Colour = Tone.White, Edge = Tone.Ink };

    [Shown(popupName)]
    public static async Task Show()
    {
        var (page, popup) = await UIPopupCommonExtensions.Show<OptionAccountLinkPopup>(popupName);
        page.Init();
        if (!ServerMy.Info.HasPlatformLink()) popup.Show();
    }

    public static Task Hide() => Popups.Hide(popupName);

    public void Init()
    {
        firstRewardCountText.SetCatText($"+{DefaultUtil.GetDefaultIntValue("account_reward")}");
        googleObject.SetActive(PlatformUtil.IsAndroid);
        appleObject.SetActive(PlatformUtil.IsIOS);
    }

    public async Task _TryLink(string loginType)
    {
        var platform = ServerJson.Member<AccountPlatformType>(loginType) ?? AccountPlatformType.UNKNOWN;
        if (platform is not (AccountPlatformType.AOS or AccountPlatformType.iOS))
        {
            Log.Info("정의되지 않음.");
            Popup.Hide();
        }
        else if (await Link(platform)) Celebrate(platform);
        else MessagePopup.Show("noty_fail_account_link");
    }

    protected override void Build()
    {
        var card = AddCard("options_link", 900, 900);
        var reward = card.AddStage(400).Add(new Row("reward") { Fit = true, Gap = 20, Offset = new Vector2(0, 30) });
        reward.Add(new Picture("gem", "icon_dia") { Size = new Vector2(190) });
        reward.Add(firstRewardCountText);
        var page = card.Body.Add(new Column("page") { Anchor = Anchor.FillBottom, Size = new Vector2(-60, 480), Gap = 36 });
        page.Add(new Label("text") { Size = new Vector2(760, 180), LetterSize = 42 }).Localise("account_link_talk");
        page.Add(googleObject).Clicked += () => _TryLink("AOS").Forget();
        page.Add(appleObject).Clicked += () => _TryLink("iOS").Forget();
    }

    private static TextButton Way(string name, string text) => new(name, text) { Size = new Vector2(680, 150), LetterSize = 46 };

    private static async Task<bool> Link(AccountPlatformType platform)
    {
        LoadingIndicator.Show(LoadingIndicatorFlag.Option);
        try
        {
            var id = await AccountController.GetPlatformUserId(platform);
            return !string.IsNullOrWhiteSpace(id) && ServerUtil.isRspOK((await NetworkManager.LinkOtherPlatformAccount(platform, id)).rsp);
        }
        catch (Exception failed)
        {
            Log.Warn($"The account was not linked: {failed.Message}");
            return false;
        }
        finally
        {
            LoadingIndicator.Hide(LoadingIndicatorFlag.Option);
        }
    }

    private void Celebrate(AccountPlatformType platform)
    {
        Popup.Hide();
        MessagePopup.Show("noty_success_account_link");
        G.Msg.Publish(new GlobalMsg.OnAccountLinkOtherPlatform());
        CloudServicesController.LogEvent("GUEST_TO_PLATFORM", "Platform", platform == AccountPlatformType.AOS ? "GOOGLE" : "APPLE");
    }
}
