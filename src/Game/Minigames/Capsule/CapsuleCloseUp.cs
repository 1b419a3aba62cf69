namespace LadleLane.Game;

/// <summary>While the buttons are away the camera comes nearer to the machine, and the keeper watches with the player.</summary>
public sealed class CapsuleCloseUp : Behaviour
{
    private const float MoveTime = 1, Nearer = 0.55f;

    private float? farSize;

    public OrthoCamera camera = null!;
    public Animator keeper = null!;

    public void Begin() => Move(Nearer, "Look_Up");

    public void Cheer() => keeper.Play("Cheer");

    public void End() => Move(0, "Wave");

    /// <summary>The upper edge of the picture stays where it is, under the counters.</summary>
    private void Move(float nearer, string clip)
    {
        var far = farSize ??= camera.Size;
        keeper.Play(clip);
        Tween.Kill(this);
        Tween.Value(this, far - camera.Size, nearer, MoveTime, now =>
        {
            camera.Size = far - now;
            camera.Object.LocalPosition = camera.Object.LocalPosition with { Y = now };
        }).Ease(Ease.InOutSine).Unscaled();
    }
}
