using Silk.NET.OpenGL;

namespace LadleLane.Desktop;

/// <summary>Draws what a camera sees: the backdrop of still things, then shadows, all that moves, and small effects.</summary>
public sealed class WorldRenderer
{
    /// <summary>The line around things, in points of the design canvas.</summary>
    internal const float LinePoints = 3;

    private readonly GL gl;
    private readonly ModelBatch batch;
    private readonly Backdrop backdrop;
    private readonly ShadowPainter shadows;
    private readonly ParticlePainter particles;
    private readonly List<StillThing> moving = [];
    private readonly int samples;
    private Surface? frame, smooth;

    /// <param name="samples">Points looked at in each pixel, for edges as fine as a graphics card can make them; else 0.</param>
    public WorldRenderer(GL gl, int samples)
    {
        (this.gl, this.samples) = (gl, samples);
        batch = new ModelBatch(gl);
        backdrop = new Backdrop(gl, batch);
        (shadows, particles) = (new ShadowPainter(gl), new ParticlePainter(gl));
        PictureBooth.Painter = new Photographer(gl, batch, shadows, particles);
    }

    public Surface Draw(OrthoCamera camera, int width, int height)
    {
        GlState.BeginSolid(gl, GlState.Parts(Stage.Background, 0));
        var scale = Math.Min(width / DesignCanvas.Width, height / DesignCanvas.Height);
        var sight = Sight.Of(camera, DesignCanvas.Height * scale / (2 * camera.Size));
        var view = sight.AreaAbout(camera.Object.Position, width, height);
        var line = Math.Max(1, LinePoints * scale);
        Surface.Fit(gl, ref frame, width, height, samples);
        backdrop.Show(sight, view, frame, line);
        frame.Bind();
        DrawMoving(camera, sight, view, line);
        return samples > 0 ? Smooth(frame) : frame;
    }

    private Surface Smooth(Surface rough)
    {
        Surface.Fit(gl, ref smooth, rough.Width, rough.Height);
        var all = new PixelArea(0, 0, rough.Width, rough.Height);
        rough.CopyTo(smooth, all, all);
        return smooth;
    }

    private void DrawMoving(OrthoCamera camera, in Sight sight, PixelArea view, float line)
    {
        var clip = sight.Clip(view);
        GlState.BeginFlat(gl);
        shadows.Draw(camera, clip);
        GlState.EndFlat(gl);
        foreach (var thing in moving)
            if (thing.Area(sight).Touches(view)) batch.Add(thing.View);
        batch.Draw(sight, view, line, mark: samples > 0 ? 0 : 1);
        GlState.BeginFlat(gl);
        particles.Draw(camera, clip);
        GlState.EndFlat(gl);
    }

    /// <summary>Parts what moves from what stands still and belongs to the backdrop. Comes before each picture.</summary>
    public void Sort(OrthoCamera camera)
    {
        moving.Clear();
        foreach (var view in Stage.Models)
        {
            if (view.Model is null || !view.Visible || !camera.Shows(view.Object)) continue;
            if (view.Drawing is not StillThing thing || thing.Mesh.Model != view.Model)
                view.Drawing = thing = new StillThing(view, batch.MeshOf(view.Model));
            thing.LastFrame = Clocks.Frame;
            if (!thing.Watch() && thing.Painted is not null) backdrop.Remove(thing);
            if (!thing.IsStill) moving.Add(thing);
            else if (thing.Painted is null) backdrop.Add(thing);
        }
        backdrop.RemoveGone(Clocks.Frame);
    }
}
