namespace LadleLane.Game;

/// <summary>Guests come and go through its curtain. Behind it nobody sees them.</summary>
public sealed class Doorway : Behaviour
{
    private const float SwingTime = 1.1f, Swing = 32;

    /// <summary>Where a guest is out of sight, and the place before the door.</summary>
    public SceneObject inside = null!, step = null!;

    public SceneObject curtain = null!;

    /// <summary>Somebody is passing.</summary>
    public void Stir()
    {
        Tween.Kill(curtain);
        Tween.Run(curtain, SwingTime, share => curtain.LocalRotation = Quaternion.CreateFromAxisAngle(
            Vector3.UnitX, -float.DegreesToRadians(Swing) * (1 - share) * MathF.Sin(share * 2.5f * MathF.PI))).Ease(Ease.Linear);
    }
}
