namespace LadleLane.Desktop;

/// <summary>The same street by the plain way, on one core and with nothing kept: too slow to play with, but easy to trust.</summary>
internal sealed partial class WorldRenderer
{
    /// <summary>While the player zooms, the street is stretched for some frames.</summary>
    public bool IsSharp => backdrop.IsSharp;

    public Surface DrawPlainly(OrthoCamera camera, int width, int height)
    {
        var target = Begin(width, height);
        shot = Shot.Of(camera, target.Width, target.Height);
        DrawStreet(camera, target);
        foreach (var view in Seen(camera))
            if (StillThing.IsOnCat(view)) batch.Add(view);
        shadows.Add(camera);
        particles.Add(camera);
        return DrawMoving();
    }

    /// <summary>The cats and nothing else, so that none is hidden.</summary>
    /// <param name="places">Takes where each of their parts should be.</param>
    public Surface DrawCats(OrthoCamera camera, int width, int height, List<(ModelView View, PixelArea Place)> places)
    {
        var target = Begin(width, height);
        shot = Shot.Of(camera, target.Width, target.Height);
        target.Clear();
        foreach (var view in Seen(camera).Where(StillThing.IsOnCat))
        {
            batch.Add(view);
            places.Add((view, BoundingSpheres.Of(view, batch.ShapeOf(view.Model!)).Area(shot.CameraView).Within(shot.Area)));
        }
        batch.Draw(shot);
        return target;
    }

    private void DrawStreet(OrthoCamera camera, Surface target)
    {
        using var smooth = new Surface(gl, target.Width, target.Height, batch.IsShrunk ? 0 : Backdrop.Samples);
        smooth.Clear();
        foreach (var view in Seen(camera))
            if (!StillThing.IsOnCat(view)) batch.Add(view, casts: true);
        batch.Draw(shot);
        var all = new PixelArea(0, 0, target.Width, target.Height);
        smooth.CopyTo(target, all, all);
    }

    private static IEnumerable<ModelView> Seen(OrthoCamera camera) =>
        Stage.Models.Where(view => view.Model is not null && camera.Shows(view.Object));
}
