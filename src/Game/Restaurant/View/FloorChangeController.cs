namespace LadleLane.Game;

/// <summary>Developers change the ground by tapping on it.</summary>
public sealed class FloorChangeController : MapButton
{
    protected override float TapDistance => 0.1f;

    protected override bool CanTap() => PlatformUtil.IsRealDev && !TutorialProcessor.IsPlaying && base.CanTap();

    protected override Task OnTap()
    {
        ScreenList.Open("Skin Popup");
        return Task.CompletedTask;
    }
}
