namespace LadleLane.Engine;

/// <summary>How much of a sound reaches the player from its place in the world, and from which side.</summary>
/// <param name="Pan">-1 is left, 1 is right.</param>
internal readonly record struct Earshot(float Volume, float Pan)
{
    /// <summary>What is left of a sound at the edge of the picture, and how far to its side it is heard.</summary>
    private const float AtEdge = 0.35f, Aside = 0.6f;

    /// <summary>For sounds that come from nowhere in the world, such as a button's.</summary>
    public static Earshot Near => new(1, 0);

    /// <summary>Loudest in the middle of the picture; what can't be seen can't be heard, unless it carries farther.</summary>
    /// <param name="reach">How far it carries: 1 is the picture's edge, 3 a whole picture beyond it.</param>
    public static Earshot Of(Vector3 place, float reach = 1)
    {
        if (OrthoCamera.Main is not { } camera) return default;
        var way = (camera.WorldToScreen(place) - DesignCanvas.Middle) / (DesignCanvas.Seen / 2);
        if (Math.Max(Math.Abs(way.X), Math.Abs(way.Y)) > reach) return default;
        return new Earshot(float.Lerp(1, AtEdge, Math.Min(1, way.Length() / reach)), Math.Clamp(way.X, -1, 1) * Aside);
    }
}
