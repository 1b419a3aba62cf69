namespace LadleLane.Desktop;

/// <summary>What the renderer remembers about a model that is shown: whether it stands still, and where it was painted.</summary>
internal sealed class StillThing(ModelView view, ModelShape shape)
{
    /// <summary>Frames without a move after which a thing counts as standing still again.</summary>
    private const int Patience = 40;

    private int moves = view.Moves, changes = view.Changes;
    private int quiet = view.Model!.Bones.Length == 0 ? Patience : 0;

    public ModelView View => view;

    public ModelShape Shape => shape;

    /// <summary>The part of the backdrop that holds it; none while it moves.</summary>
    public PixelArea? Painted { get; set; }

    public long LastFrame { get; set; }

    public bool IsStill => quiet >= Patience;

    public PixelArea Area(in Sight sight)
    {
        var (scale, world) = (view.Object.WorldScale, view.Object.World);
        var largest = Math.Max(scale.X, Math.Max(scale.Y, scale.Z));
        return sight.AreaOf(Vector3.Transform(shape.Middle, world), shape.Radius * largest);
    }

    /// <summary>With its shadow on the ground.</summary>
    public PixelArea WholeArea(in Sight sight)
    {
        var own = Area(sight);
        if (!view.Outlined) return own;
        var flat = CastShadows.Flat(CastShadows.GroundBelow(view.Object));
        var middle = Vector3.Transform(Vector3.Transform(shape.Middle, view.Object.World), flat);
        return own.Around(sight.AreaOf(middle, own.Width / 2f / sight.PixelsPerUnit * 1.2f));
    }

    /// <summary>False when it moved or changed since the last look.</summary>
    public bool Watch()
    {
        var (nowMoves, nowChanges) = (view.Moves, view.Changes);
        var same = nowMoves == moves && nowChanges == changes;
        (moves, changes, quiet) = (nowMoves, nowChanges, same ? quiet + 1 : 0);
        return same;
    }
}
