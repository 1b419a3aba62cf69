namespace LadleLane.Engine;

/// <summary>Carries its object along by itself until its box runs into another. It knows neither weight nor bounce.</summary>
public sealed class Rigidbody : Behaviour
{
    public Vector3 Velocity { get; set; }

    /// <summary>The axis that it spins round; its length is the speed in radians a second.</summary>
    public Vector3 AngularVelocity { get; set; }

    /// <summary>Others move it; its velocities wait.</summary>
    public bool IsKinematic { get; set; }

    protected override void Update()
    {
        if (IsKinematic) return;
        Move(Velocity * Object.Delta);
        Spin(AngularVelocity * Object.Delta);
    }

    private void Move(Vector3 step)
    {
        var from = Object.Position;
        Object.Position += step;
        if (Object.Get<BoxCollider>() is { } box && Scenes.All<BoxCollider>().Any(box.Collides))
            (Object.Position, Velocity) = (from, Vector3.Zero);
    }

    private void Spin(Vector3 turn)
    {
        if (turn != Vector3.Zero)
            Object.Rotation = Quaternion.CreateFromAxisAngle(Vector3.Normalize(turn), turn.Length()) * Object.Rotation;
    }
}
