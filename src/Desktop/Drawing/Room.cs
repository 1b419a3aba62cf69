namespace LadleLane.Desktop;

/// <summary>The room that a thing and its shadow take in the world, as two balls: enough to know which pixels it may touch.</summary>
internal readonly record struct Room(Vector3 Middle, float Radius, Vector3 ShadowMiddle)
{
    /// <summary>A shadow lies stretched on the ground.</summary>
    private const float Stretch = 1.2f;

    public static Room Of(ModelView view, ModelShape shape)
    {
        var (scale, middle) = (view.Object.WorldScale, Vector3.Transform(shape.Middle, view.Object.World));
        var radius = shape.Radius * Math.Max(scale.X, Math.Max(scale.Y, scale.Z));
        var flat = CastShadows.Flat(CastShadows.GroundBelow(view.Object));
        return new Room(middle, radius, view.CastsShadow ? Vector3.Transform(middle, flat) : middle);
    }

    public PixelArea Area(in Sight sight) => sight.AreaOf(Middle, Radius);

    public PixelArea AreaWithShadow(in Sight sight) => Area(sight).Around(sight.AreaOf(ShadowMiddle, Radius * Stretch));
}
