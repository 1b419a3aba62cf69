namespace LadleLane.Game;

/// <summary>Wears a dot while a picture would pay.</summary>
[OnHud(HudPlace.Capture)]
public sealed class CapturePopupButton : PopupOpenButton
{
    private const float LookEvery = 10;

    protected override Task Open() => CapturePopup.Show();

    protected override void Start() => Watch().Forget();

    protected override void OnEnabled()
    {
        UserData.Info.OnChangedCaptureRewardTimeStamp += RefreshRedDot;
        RefreshRedDot();
    }

    protected override void OnDisabled() => UserData.Info.OnChangedCaptureRewardTimeStamp -= RefreshRedDot;

    private async Task Watch()
    {
        while (true)
        {
            await Wait.Unscaled(LookEvery, Alive);
            if (UserData._isLoaded) RefreshRedDot();
        }
    }

    private void RefreshRedDot() => ShowDot(CapturePopup.CanReceiveShareReward);
}
