namespace LadleLane.Desktop;

/// <summary>
/// The direction and scale in which the world is seen. It ignores the camera's position: cameras with the same direction and scale see
/// parts of one endless picture, and what was drawn of it can be used again.
/// </summary>
internal readonly record struct CameraView(Vector3 Right, Vector3 Up, Vector3 Forward, float PixelsPerUnit, float Depth)
{
    /// <summary>How far things may lie before and behind the camera's own plane, in units.</summary>
    private const float Reach = 200;

    /// <summary>The middle of the depths moves in steps, so that a camera which drifts keeps its pictures.</summary>
    private const float DepthStep = 100;

    public static CameraView Of(OrthoCamera camera, float pixelsPerUnit) => new(camera.Right, camera.Up, camera.Forward,
        pixelsPerUnit, MathF.Round(Vector3.Dot(camera.Object.Position, camera.Forward) / DepthStep) * DepthStep);

    public Vector2 Pixel(Vector3 place) => new Vector2(Vector3.Dot(place, Right), Vector3.Dot(place, Up)) * PixelsPerUnit;

    public PixelArea AreaAbout(Vector3 middle, int width, int height)
    {
        var pixel = Pixel(middle);
        return new PixelArea((int)MathF.Round(pixel.X) - width / 2, (int)MathF.Round(pixel.Y) - height / 2, width, height);
    }

    /// <summary>The pixels that a sphere covers, with room for its outline.</summary>
    public PixelArea AreaOf(Vector3 middle, float radius)
    {
        var (pixel, half) = (Pixel(middle), radius * PixelsPerUnit + 4);
        return PixelArea.Between((int)MathF.Floor(pixel.X - half), (int)MathF.Floor(pixel.Y - half),
            (int)MathF.Ceiling(pixel.X + half), (int)MathF.Ceiling(pixel.Y + half));
    }

    /// <summary>From the world to the endless plane; the third axis is depth in the same scale.</summary>
    public Matrix4x4 ToPixels
    {
        get
        {
            var (x, y, z) = (Right * PixelsPerUnit, Up * PixelsPerUnit, Forward * PixelsPerUnit);
            return new Matrix4x4(x.X, y.X, z.X, 0, x.Y, y.Y, z.Y, 0, x.Z, y.Z, z.Z, 0, 0, 0, -Depth * PixelsPerUnit, 1);
        }
    }

    /// <summary>From there on to the clip space of one area.</summary>
    public void Fit(PixelArea area, out Vector3 scale, out Vector3 offset)
    {
        scale = new Vector3(2f / area.Width, 2f / area.Height, 1 / (Reach * PixelsPerUnit));
        offset = new Vector3(-2f * area.Left / area.Width - 1, -2f * area.Bottom / area.Height - 1, 0);
    }

    /// <summary>From the world to the clip space of one area.</summary>
    public Matrix4x4 Clip(PixelArea area)
    {
        Fit(area, out var scale, out var offset);
        return ToPixels * Matrix4x4.CreateScale(scale) * Matrix4x4.CreateTranslation(offset);
    }

    /// <summary>A length along the direction of looking, in clip space.</summary>
    public static float ClipDepth(float units) => units / Reach;
}
