namespace LadleLane.Engine;

/// <summary>How much of a sound reaches the player from its place in the world, and from which side.</summary>
/// <param name="Pan">-1 is left, 1 is right.</param>
internal readonly record struct Earshot(float Volume, float Pan)
{
    /// <summary>What is left of a sound at the edge of the picture, and how far to its side it is heard.</summary>
    private const float AtEdge = 0.35f, Aside = 0.6f;

    /// <summary>For sounds that come from nowhere in the world, such as a button's.</summary>
    public static Earshot Near => new(1, 0);

    /// <summary>Loudest in the middle of the picture; what can't be seen can't be heard.</summary>
    public static Earshot Of(Vector3 place)
    {
        if (OrthoCamera.Main is not { } camera || !camera.Sees(place)) return default;
        var middle = new Vector2(DesignCanvas.Width, DesignCanvas.Height) / 2;
        var way = (camera.WorldToScreen(place) - middle) / (DesignCanvas.Seen / 2);
        return new Earshot(float.Lerp(1, AtEdge, Math.Min(1, way.Length())), way.X * Aside);
    }
}
