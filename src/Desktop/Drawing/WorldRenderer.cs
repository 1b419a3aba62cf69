using Silk.NET.OpenGL;

namespace LadleLane.Desktop;

/// <summary>Draws what a camera sees: the backdrop of still things, then shadows, all that moves, and small effects.</summary>
internal sealed partial class WorldRenderer
{
    private readonly GL gl;
    private readonly Supersampling supersampling;
    private readonly ModelBatch batch;
    private readonly Backdrop backdrop;
    private readonly ShadowPainter shadows;
    private readonly ParticlePainter particles;
    private readonly Photographer photographer;
    private readonly List<StillThing> moving = [];
    private readonly SideJob placing;
    private Shot toPlace;
    private Surface? frame;

    public WorldRenderer(GL gl)
    {
        this.gl = gl;
        supersampling = new Supersampling(gl);
        batch = new ModelBatch(gl);
        backdrop = new Backdrop(gl, batch);
        shadows = new ShadowPainter(gl);
        particles = new ParticlePainter(gl);
        placing = new SideJob(() => batch.PlaceWaiting(toPlace.CameraView, toPlace.Line));
        Showcases = new ShowcasePainter(gl, batch, shadows, particles);
        PictureBooth.Painter = photographer = new Photographer(gl, batch, shadows, particles, this);
    }

    public ShowcasePainter Showcases { get; }

    public TimeSpan PlacingTime => batch.PlacingTime;

    /// <summary>For a window of this size; the picture may be larger.</summary>
    public Surface Draw(OrthoCamera camera, int width, int height)
    {
        var target = Begin(width, height);
        Draw(camera, target);
        return target;
    }

    private Surface Begin(int width, int height)
    {
        GlState.BeginSolid(gl, GlState.Parts(Stage.Background, 1));
        var factor = supersampling.FactorFor(width, height);
        batch.IsShrunk = factor > 1;
        Surface.Fit(gl, ref frame, width * factor, height * factor);
        return frame;
    }

    private void Draw(OrthoCamera camera, Surface target)
    {
        var shot = Shot.Of(camera, target.Width, target.Height);
        backdrop.Prepare(shot);
        foreach (var thing in moving)
            if (thing.AreaIn(shot.CameraView).Overlaps(shot.Area)) batch.Add(thing.View, thing.HasOwnShadow);
        // Both take long, and the copy touches nothing of the scene.
        toPlace = shot;
        placing.Begin();
        backdrop.CopyTo(target, shot);
        placing.WaitForEnd();
        target.Bind();
        DrawMoving(camera, shot);
    }

    private void DrawMoving(OrthoCamera camera, in Shot shot)
    {
        var clip = shot.Clip;
        GlState.BeginFlat(gl);
        shadows.Draw(camera, clip);
        GlState.EndFlat(gl);
        batch.Draw(shot);
        GlState.BeginFlat(gl);
        particles.Draw(camera, clip);
        GlState.EndFlat(gl);
    }

    /// <summary>Parts what moves from what stands still and belongs to the backdrop. Comes before each picture.</summary>
    public void Sort(OrthoCamera? camera)
    {
        photographer.ReleaseWhenIdle();
        moving.Clear();
        if (camera is null) return;
        foreach (var view in Stage.Models)
        {
            if (view.Model is null || !view.Visible || !camera.Shows(view.Object)) continue;
            if (view.Drawing is not StillThing thing || thing.Shape.Model != view.Model)
                view.Drawing = thing = new StillThing(view, batch.ShapeOf(view.Model));
            thing.LastFrame = Clocks.Frame;
            if (!thing.Watch() && thing.Painted is not null) backdrop.Remove(thing);
            if (!thing.IsStill) moving.Add(thing);
            else if (thing.Painted is null) backdrop.Add(thing);
        }
        backdrop.RemoveGone(Clocks.Frame);
    }
}
