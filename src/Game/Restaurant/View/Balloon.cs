namespace LadleLane.Game;

/// <summary>Hangs in the air on its string: it stays upright, turns late, and leans back from where it is pulled.</summary>
public sealed class Balloon : Behaviour
{
    private const float Lag = 0.09f, MostLean = 0.4f, Pull = 30, Damping = 4, TurnSharpness = 4, LongestStep = 1f / 30;

    private Vector3 place, lean, swing;
    private Quaternion heading;

    protected override void OnEnabled()
    {
        place = Object.Position;
        heading = Ahead;
        lean = swing = Vector3.Zero;
    }

    protected override void LateUpdate()
    {
        var step = MathF.Min(Clocks.UnscaledDelta, LongestStep);
        if (step <= 0) return;
        Swing(((place - Object.Position) / step) with { Y = 0 }, step);
        place = Object.Position;
        heading = Quaternion.Slerp(heading, Ahead, 1 - MathF.Exp(-TurnSharpness * step));
        Object.Rotation = Quaternion.CreateFromYawPitchRoll(0, lean.Z, -lean.X) * heading;
    }

    /// <summary>Which way its wearer looks, however that bends.</summary>
    private Quaternion Ahead
    {
        get
        {
            var forward = Object.Parent!.Forward;
            return Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.Atan2(forward.X, forward.Z));
        }
    }

    private void Swing(Vector3 wind, float step)
    {
        var wanted = wind * Lag;
        if (wanted.Length() > MostLean) wanted *= MostLean / wanted.Length();
        swing += ((wanted - lean) * Pull - swing * Damping) * step;
        lean += swing * step;
    }
}
