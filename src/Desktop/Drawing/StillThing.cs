namespace LadleLane.Desktop;

/// <summary>What the renderer remembers about a model that is shown: whether it stands still, and where it was painted.</summary>
internal sealed class StillThing(ModelView view, ModelShape shape)
{
    /// <summary>Frames without a move after which a thing counts as standing still again.</summary>
    private const int Patience = 20;

    private int moves = view.Moves, changes = view.Changes;
    private int quiet = view.Model!.Bones.Length > 0 && view.Object.GetAbove<Animator>() is { IsRunning: true } ? 0 : Patience;

    public ModelView View => view;

    public ModelShape Shape => shape;

    /// <summary>Where the backdrop holds it; none while it moves.</summary>
    public BoundingSpheres? Painted { get; set; }

    /// <summary>Cats and all that they carry have a soft disc beneath them instead.</summary>
    public bool HasOwnShadow { get; } = view.Object.GetAbove<Animator>()?.Object.GetBelow<Shadow>() is null;

    public long LastFrame { get; set; }

    public bool IsStill => quiet >= Patience;

    public BoundingSpheres Bounds => BoundingSpheres.Of(view, shape);

    /// <summary>False when it moved or changed since the last look.</summary>
    public bool Watch()
    {
        var (nowMoves, nowChanges) = (view.Moves, view.Changes);
        var same = nowMoves == moves && nowChanges == changes;
        moves = nowMoves;
        changes = nowChanges;
        quiet = same ? quiet + 1 : 0;
        return same;
    }
}
