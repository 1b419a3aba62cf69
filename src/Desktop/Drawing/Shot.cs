namespace LadleLane.Desktop;

/// <summary>What one picture of a camera shows.</summary>
/// <param name="Line">The width of the lines around things, in pixels.</param>
internal readonly record struct Shot(CameraView CameraView, PixelArea Area, float Line)
{
    /// <summary>The line in points of the design canvas.</summary>
    private const float LinePoints = 3;

    /// <summary>From the world to this picture's clip space.</summary>
    public Matrix4x4 Clip => CameraView.Clip(Area);

    public static Shot Of(OrthoCamera camera, int width, int height)
    {
        var scale = Math.Min(width / DesignCanvas.Width, height / DesignCanvas.Height);
        var cameraView = CameraView.Of(camera, DesignCanvas.Height * scale / (2 * camera.Size));
        return new Shot(cameraView, cameraView.AreaAbout(camera.Object.Position, width, height), Math.Max(1, LinePoints * scale));
    }
}
