namespace LadleLane.Engine;

/// <summary>
/// Looks at the world without perspective, along the -z of its object, so that the object's x and y are the picture's.
/// Screen points are points of the design canvas, y down.
/// </summary>
public sealed class OrthoCamera : Behaviour
{
    private static readonly List<OrthoCamera> running = [];

    /// <summary>The one whose picture the window shows: the highest priority, then the latest.</summary>
    public static OrthoCamera? Main { get; private set; }

    /// <summary>Half the height of what it sees, in units.</summary>
    public float Size { get; set; } = 9;

    public int Priority { get; set; }

    /// <summary>Objects of these layers are left out, with all below them.</summary>
    public List<string> HiddenLayers { get; set; } = [];

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Object.Rotation);

    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Object.Rotation);

    /// <summary>The way it looks.</summary>
    public Vector3 Forward => -Object.Forward;

    private float UnitsPerPoint => 2 * Size / DesignCanvas.Height;

    public Vector2 WorldToScreen(Vector3 position)
    {
        var offset = position - Object.Position;
        return new Vector2(DesignCanvas.Width / 2 + Vector3.Dot(offset, Right) / UnitsPerPoint,
            DesignCanvas.Height / 2 - Vector3.Dot(offset, Up) / UnitsPerPoint);
    }

    /// <summary>The point of the world under a screen point, in the plane in which the camera hangs.</summary>
    public Vector3 ScreenToWorld(Vector2 point) => Object.Position
        + Right * ((point.X - DesignCanvas.Width / 2) * UnitsPerPoint)
        + Up * ((DesignCanvas.Height / 2 - point.Y) * UnitsPerPoint);

    /// <summary>The point under a screen point that lies at the given height above the ground.</summary>
    public Vector3 ScreenToGround(Vector2 point, float height = 0)
    {
        var start = ScreenToWorld(point);
        return MathF.Abs(Forward.Y) < 1e-4f ? start : start + Forward * ((height - start.Y) / Forward.Y);
    }

    /// <summary>Whether a sphere in the world is at least partly in view.</summary>
    public bool Sees(Vector3 position, float radius = 0)
    {
        var offset = position - Object.Position;
        var half = DesignCanvas.Seen * (UnitsPerPoint / 2) + new Vector2(radius);
        return MathF.Abs(Vector3.Dot(offset, Right)) <= half.X && MathF.Abs(Vector3.Dot(offset, Up)) <= half.Y;
    }

    public bool Shows(SceneObject thing) =>
        HiddenLayers.Count == 0 || (!HiddenLayers.Contains(thing.Layer) && (thing.Parent is null || Shows(thing.Parent)));

    protected override void OnEnabled()
    {
        running.Add(this);
        Choose();
    }

    protected override void OnDisabled()
    {
        running.Remove(this);
        Choose();
    }

    internal static void Reset()
    {
        running.Clear();
        Main = null;
    }

    private static void Choose()
    {
        Main = null;
        foreach (var camera in running)
            if (Main is null || camera.Priority >= Main.Priority) Main = camera;
    }
}
