using Silk.NET.OpenGL;

namespace LadleLane.Desktop;

/// <summary>Draws what a camera sees: the backdrop of still things, then shadows, all that moves, and small effects.</summary>
public sealed class WorldRenderer
{
    /// <summary>The line around things, in points of the design canvas.</summary>
    private const float LinePoints = 3;

    private readonly GL gl;
    private readonly ModelBatch batch;
    private readonly Backdrop backdrop;
    private readonly ShadowPainter shadows;
    private readonly ParticlePainter particles;
    private readonly List<StillThing> moving = [];
    private Surface? frame;

    public WorldRenderer(GL gl)
    {
        this.gl = gl;
        batch = new ModelBatch(gl);
        backdrop = new Backdrop(gl, batch);
        (shadows, particles) = (new ShadowPainter(gl), new ParticlePainter(gl));
    }

    public Surface Draw(OrthoCamera camera, int width, int height)
    {
        if (frame is null || frame.Width != width || frame.Height != height)
        {
            frame?.Dispose();
            frame = new Surface(gl, width, height);
        }
        Prepare();
        Sort(camera);
        var scale = Math.Min(width / DesignCanvas.Width, height / DesignCanvas.Height);
        var sight = Sight.Of(camera, DesignCanvas.Height * scale / (2 * camera.Size));
        var view = sight.AreaAbout(camera.Object.Position, width, height);
        var line = Math.Max(1, LinePoints * scale);
        backdrop.Show(sight, view, frame, line);
        frame.Bind();
        var clip = sight.Clip(view);
        Blend(true);
        shadows.Draw(camera, clip);
        Blend(false);
        foreach (var thing in moving)
            if (thing.Area(sight).Touches(view)) batch.Add(thing.View);
        batch.Draw(sight, view, line, 1);
        Blend(true);
        particles.Draw(camera, clip);
        Blend(false);
        return frame;
    }

    /// <summary>Flat see-through things take no part in depth and leave the marks of what moves alone.</summary>
    private void Blend(bool on)
    {
        if (on) gl.Enable(EnableCap.Blend);
        else gl.Disable(EnableCap.Blend);
        if (on) gl.Disable(EnableCap.CullFace);
        else gl.Enable(EnableCap.CullFace);
        gl.DepthMask(!on);
        gl.ColorMask(true, true, true, !on);
    }

    /// <summary>Others draw with the same context: nothing may be left as they want it.</summary>
    private void Prepare()
    {
        gl.Disable(EnableCap.Blend);
        gl.Disable(EnableCap.ScissorTest);
        gl.Disable(EnableCap.StencilTest);
        gl.Enable(EnableCap.DepthTest);
        gl.Enable(EnableCap.CullFace);
        gl.Enable(EnableCap.Multisample);
        gl.DepthFunc(DepthFunction.Lequal);
        gl.DepthMask(true);
        gl.ColorMask(true, true, true, true);
        gl.FrontFace(FrontFaceDirection.Ccw);
        var ground = Stage.Background;
        gl.ClearColor(((ground >> 16) & 255) / 255f, ((ground >> 8) & 255) / 255f, (ground & 255) / 255f, 0);
    }

    /// <summary>Parts what moves from what stands still and belongs to the backdrop.</summary>
    private void Sort(OrthoCamera camera)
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
