namespace LadleLane.Game;

/// <summary>Offers to link the account, as long as it isn't linked.</summary>
public sealed class OptionButton_PlatformLinkBtn : Behaviour
{
    public void Refresh() => Object.SetActive(ServerAPI.IsSet && !ServerMy.Info.HasPlatformLink());

    protected override void Awake() => ((Button)Object).Clicked += OnClick;

    protected override void OnEnabled() => ServerMy.Info.OnChangedPlatformLink += Refresh;

    protected override void OnDisabled() => ServerMy.Info.OnChangedPlatformLink -= Refresh;

    private void OnClick()
    {
        if (ServerMy.Info.HasPlatformLink()) Refresh();
        else OptionAccountLinkPopup.Show().Forget();
    }
}

public sealed class OptionAccountLinkPopupButton : PopupOpenButton
{
    protected override Task Open() => OptionAccountLinkPopup.Show();
}

/// <summary>Opens the publisher's own site for coupons.</summary>
public sealed class CouponButton : Behaviour
{
    public static bool IsOffered => PlatformUtil.IsAndroid && ServerAPI.IsSet && Page != "";

    private static string Page => PlatformUtil.IsDev ? ProjectConfig.Instance.devCouponPage : ProjectConfig.Instance.couponPage;

    protected override void Awake() => ((Button)Object).Clicked += () => Device.OpenAddress(Page);
}
