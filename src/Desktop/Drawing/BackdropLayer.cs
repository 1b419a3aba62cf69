using Silk.NET.OpenGL;

namespace LadleLane.Desktop;

/// <summary>One picture of still things in one scale, larger than the window.</summary>
internal sealed class BackdropLayer(GL gl)
{
    private readonly Patchwork plan = new();
    private Surface? picture;

    public CameraView CameraView { get; private set; }

    public void Begin(in Shot shot)
    {
        CameraView = shot.CameraView;
        plan.Begin(WithMargin(shot.Area));
        Surface.Fit(gl, ref picture, plan.Area.Width, plan.Area.Height);
    }

    /// <summary>Keeps what can still be used.</summary>
    public void Follow(in Shot shot)
    {
        var next = WithMargin(shot.Area);
        if (next.Width == plan.Area.Width && next.Height == plan.Area.Height) plan.MoveTo(next);
        else Begin(shot);
    }

    public void Release() => Surface.Release(ref picture);

    public void Invalidate(in BoundingSpheres bounds) => plan.Invalidate(bounds.AreaWithShadow(CameraView));

    public bool Covers(in Shot shot) => plan.Area.Contains(PartOf(shot));

    /// <summary>The next patch to paint, those that are seen first; none when all is well.</summary>
    public PixelArea? TakeStale(in Shot shot, bool onlySeen) => plan.TakeStale(PartOf(shot), onlySeen);

    public void Paint(Surface patch, PixelArea place)
    {
        foreach (var repeat in plan.Repeats(stackalloc PixelArea[4]))
            if (place.Intersect(repeat) is { IsEmpty: false } piece) patch.CopyTo(picture!, piece.Within(place), piece.Within(repeat));
    }

    /// <summary>Colours and depth of what is seen; stretched while the picture has another scale.</summary>
    public void CopyTo(Surface frame, in Shot shot)
    {
        var part = PartOf(shot);
        var stretch = new Vector2((float)frame.Width / part.Width, (float)frame.Height / part.Height);
        foreach (var repeat in plan.Repeats(stackalloc PixelArea[4]))
            if (part.Intersect(repeat) is { IsEmpty: false } piece)
                picture!.CopyTo(frame, piece.Within(repeat), piece.Within(part).Scaled(stretch));
    }

    /// <summary>What a shot of another scale shows, in the pixels of this one.</summary>
    private PixelArea PartOf(in Shot shot) =>
        shot.CameraView == CameraView ? shot.Area : shot.Area.Scaled(new(CameraView.PixelsPerUnit / shot.CameraView.PixelsPerUnit));

    private static PixelArea WithMargin(PixelArea view) => PixelArea.Between(
        view.Left - view.Width / 6, view.Bottom - view.Height / 10, view.Right + view.Width / 6, view.Top + view.Height / 10);
}
