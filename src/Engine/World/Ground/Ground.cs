namespace LadleLane.Engine;

/// <summary>The patterns that ground can be laid in. A scene's file names one for each <see cref="Ground"/>.</summary>
public enum GroundKind { Paving, Grass, Stones, Planks, Cobbles, Tiles, Land }

/// <summary>A flat piece of ground about its object, laid out anew from its size.</summary>
public sealed class Ground : Behaviour
{
    public GroundKind Kind { get; set; }

    /// <summary>Width and depth.</summary>
    public Vector2 Size { get; set; } = new(8, 8);

    /// <summary>Replaces the colours of the pattern.</summary>
    public Material? Material { get; set; }

    protected override void Awake()
    {
        if (!Stage.IsSeen) return;
        var view = Object.AddBehaviour(new ModelView { Outlined = false, Material = Material });
        view.Model = Lay(Kind, Size, (int)(Object.Position.X * 7 + Object.Position.Z * 13));
    }

    private static Model Lay(GroundKind kind, Vector2 size, int seed)
    {
        var shapes = new FlatShapes(seed);
        switch (kind)
        {
            case GroundKind.Paving: GroundPatterns.Pave(shapes, size); break;
            case GroundKind.Grass: GroundPatterns.Grow(shapes, size); break;
            case GroundKind.Stones: GroundPatterns.Step(shapes, size); break;
            case GroundKind.Planks: GroundPatterns.Plank(shapes, size); break;
            case GroundKind.Cobbles: GroundPatterns.Cobble(shapes, size); break;
            case GroundKind.Tiles: GroundPatterns.Tile(shapes, size); break;
            case GroundKind.Land: GroundPatterns.Spread(shapes, size); break;
        }
        return shapes.ToModel($"{kind} {size.X}x{size.Y}");
    }
}
