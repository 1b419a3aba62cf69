namespace LadleLane.Desktop;

/// <summary>The bounds of a thing and its shadow in the world, as two spheres: enough to know which pixels it may touch.</summary>
internal readonly record struct BoundingSpheres(Vector3 Middle, float Radius, Vector3 ShadowMiddle)
{
    /// <summary>A shadow lies stretched on the ground.</summary>
    private const float Stretch = 1.2f;

    public static BoundingSpheres Of(ModelView view, ModelShape shape)
    {
        var scale = view.Object.WorldScale;
        var middle = Vector3.Transform(shape.Middle, view.Object.World);
        var radius = shape.Radius * Math.Max(scale.X, Math.Max(scale.Y, scale.Z));
        var flat = CastShadows.Flat(CastShadows.GroundBelow(view.Object));
        return new BoundingSpheres(middle, radius, view.CastsShadow ? Vector3.Transform(middle, flat) : middle);
    }

    public PixelArea Area(in CameraView cameraView) => cameraView.AreaOf(Middle, Radius);

    public PixelArea AreaWithShadow(in CameraView cameraView) => Area(cameraView).Union(cameraView.AreaOf(ShadowMiddle, Radius * Stretch));
}
