namespace LadleLane.Game;

public sealed partial class MainCameraController
{
    private const float FarthestZoom = 9, CloseZoom = 3, CloseZoomTime = 0.75f, CloseLook = 2;

    /// <summary>A close look aims above the ground, or a roof and its sign would be cut off.</summary>
    private const float CloseLookHeight = 1.2f;

    private bool _isPlayingCameraAnimation;
    private float? zoomBefore;
    private int closeLooks;

    /// <summary>Where the player was looking, and what is shown instead for a moment.</summary>
    private Vector3 ownView, glimpse;
    private int glances;
    private bool isWantedThere;

    /// <summary>The opening: from far above down to the owner cat, and back to where the street is seen best.</summary>
    public async Task JoinCameraAction(Action? completeAction)
    {
        PinchCamera!.clampMax = 30;
        PinchCamera.zoom = 15;
        if (SpawnPointController.GetSpawnMainChefPos is { } start) await CameraMoveInversePosition(start, 0);
        await ZoomTo(6, 2);
        await ZoomTo(FarthestZoom, 0.7f);
        PinchCamera.clampMax = FarthestZoom;
        completeAction?.Invoke();
    }

    /// <summary>Glides until the target is in the middle. One glide waits for the other.</summary>
    public async Task CameraMoveInversePosition(SceneObject target, float time, float above = 0)
    {
        await Wait.Until(() => !_isPlayingCameraAnimation);
        _isPlayingCameraAnimation = true;
        try
        {
            await GlideTo(target, time, above: above);
        }
        finally
        {
            _isPlayingCameraAnimation = false;
        }
    }

    /// <summary>The same without waiting: the newest one wins.</summary>
    public Task CameraMoveInversePosition(SceneObject target, float time, CancellationToken token) => GlideTo(target, time, token);

    public async Task GlideTo(SceneObject target, float time, CancellationToken token = default, float above = 0)
    {
        if (target.IsDestroyed) throw new InvalidOperationException("The camera was sent to something that is gone");
        Tween.Kill(Object);
        var goal = cameraParent!.ToLocal(target.Position + Vector3.UnitY * above) with { Z = Object.LocalPosition.Z };
        if (time <= 0) Object.LocalPosition = goal;
        else await Object.TweenLocalPosition(goal, time).Finished(token);
    }

    /// <summary>Leaves the player's own view for something that is worth a look.</summary>
    public async Task GlanceAt(SceneObject target, float time)
    {
        // One glance after the other still leads back to where the first began.
        if (!IsStillAt(glimpse)) ownView = Object.LocalPosition;
        glances++;
        await GlideTo(target, time);
        await Wait.Frames();
        (glimpse, isWantedThere) = (Object.LocalPosition, false);
    }

    /// <summary>Returns from a glance, unless the player has found something to do there, or has gone on.</summary>
    public async Task LookBack(double after, float time)
    {
        var glance = glances;
        await Wait.Unscaled(after);
        if (glance == glances && !isWantedThere && IsStillAt(glimpse) && !TutorialProcessor.IsPlaying)
            await Object.TweenLocalPosition(ownView, time).Finished();
    }

    /// <summary>Shows something up close for a moment.</summary>
    public Task ShowClosely(SceneObject target)
    {
        // As slow as the zoom: a quicker glide would stop at the bounds of the wider view.
        CameraMoveInversePosition(target, CloseZoomTime, CloseLookHeight).Forget();
        return ZoomInAndBack();
    }

    /// <summary>When one close-up follows another, the camera still returns to the view from before the first.</summary>
    public async Task ZoomInAndBack()
    {
        var look = ++closeLooks;
        zoomBefore ??= PinchCamera!.zoom;
        await ZoomTo(CloseZoom, CloseZoomTime);
        await Wait.Unscaled(CloseLook);
        if (look != closeLooks) return;
        await ZoomTo(zoomBefore.Value, CloseZoomTime);
        if (look == closeLooks) zoomBefore = null;
    }

    private void StayThere(Vector2 finger) => isWantedThere = true;

    private bool IsStillAt(Vector3 view) => Vector3.Distance(Object.LocalPosition, view) < 0.01f;

    private ValueTask ZoomTo(float size, float seconds)
    {
        Tween.Kill(PinchCamera!);
        return Tween.Value(PinchCamera!, PinchCamera!.zoom, size, seconds, zoom => PinchCamera.zoom = zoom).Finished();
    }
}
