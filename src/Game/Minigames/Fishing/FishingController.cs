namespace LadleLane.Game;

/// <summary>The fishing scene is on, or off again.</summary>
public readonly record struct OnChangeFishingMode(bool active);

/// <summary>One play: the cast, the dive to the bottom, the rise through the fish, and the splash with which they come out.</summary>
public sealed partial class FishingController : Behaviour
{
    private const float Bottom = -100, Shallows = -20, RiseSpeed = 4, SurfaceTime = 1, SplashTime = 1.5f;
    private const int Countdown = 3;

    public float fishingEventSec = 1, fishingCamSpeed = 2.5f, fishingEndPointPos = -2.5f, fishingEndPointSpeed = 1;
    public OrthoCamera _fishingCam = null!;

    /// <summary>Carries the camera and the hook.</summary>
    public SceneObject diver = null!;

    public FishingHook endPoint = null!;
    public SceneObject catPos = null!;

    private Vector3? initEndPoint;

    public float Depth => -diver.LocalPosition.Y;

    private Animator Cat => catPos.GetBelow<Animator>()!;

    /// <summary>The cat waits on the pier. Whatever a play has left behind is cleared away.</summary>
    public void Active()
    {
        G.Msg.Publish(new OnChangeFishingMode(true));
        Tween.Kill(diver);
        diver.LocalPosition = Vector3.Zero;
        endPoint.SetHook(false);
        SetHookRenderersEnable(false);
        DespawnFishes();
        Cat.Play("FishingCat_Idle");
    }

    public void DeActive()
    {
        DespawnFishes();
        G.Msg.Publish(new OnChangeFishingMode(false));
    }

    /// <summary>Leaves its catch in <see cref="catchFishes"/>; it neither takes bait nor pays.</summary>
    public async Task StartFishing(FishingInfoPopup popup, CancellationToken token)
    {
        GameEtcController.blockBackKey = true;
        try
        {
            await Cast(token);
            await Dive(token);
            await Wait.Until(() => !StagePopup.IsOutOfSight, token);
            await popup.StartFishingDelayCount(Countdown, token);
            await Rise(token);
            await Splash(token);
        }
        finally
        {
            GameEtcController.blockBackKey = false;
        }
    }

    public void SetHookRenderersEnable(bool on)
    {
        Tween.Kill(endPoint.Object);
        endPoint.Object.LocalPosition = initEndPoint ??= endPoint.Object.LocalPosition;
        endPoint.RodTip = catPos.FindBelow("Rod Tip");
        endPoint.Object.SetActive(on);
    }

    private async Task Cast(CancellationToken token)
    {
        SpawnFishes();
        Cat.Play("FishingCat_Start");
        await Wait.Unscaled(fishingEventSec, token);
    }

    private async Task Dive(CancellationToken token)
    {
        SetHookRenderersEnable(true);
        endPoint.Drop(fishingEndPointPos, fishingEndPointSpeed);
        diver.TweenLocalPosition(new Vector3(0, Bottom, 0), fishingCamSpeed);
        SoundController.PlaySfx(eSFX.SFX_Fishing_Throwing, true);
        await Wait.Unscaled(fishingCamSpeed, token);
    }

    private async Task Rise(CancellationToken token)
    {
        endPoint.SetHook(true);
        while (diver.LocalPosition.Y < Shallows && !IsFull)
        {
            await Wait.Frames(1, token);
            diver.LocalPosition += new Vector3(0, RiseSpeed * StagePopup.PlayDelta(this), 0);
        }
        endPoint.SetHook(false);
        diver.TweenLocalPosition(Vector3.Zero, SurfaceTime).Ease(Ease.InOutQuad);
        await Wait.Unscaled(SurfaceTime, token);
    }

    private async Task Splash(CancellationToken token)
    {
        SetHookRenderersEnable(false);
        Cat.Play("FishingCat_End");
        for (var i = 0; i < catchFishes.Count; i++) Leap(catchFishes[i], i);
        fxWaterTornado.Play();
        SoundController.PlaySfx(eSFX.SFX_Fishing_Minigame_OnComplete, true);
        await Wait.Unscaled(SplashTime, token);
    }
}
