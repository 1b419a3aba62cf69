namespace LadleLane.Desktop;

/// <summary>A model with what drawing wants to know about it besides.</summary>
internal sealed class ModelShape
{
    /// <summary>The small form's corners would show where a triangle of the usual one measures more pixels: soon on a tree, late on a cat.</summary>
    private const float FineTriangle = 1.9f;

    public ModelShape(Model model)
    {
        Model = model;
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var vertex in model.Vertices)
            (low, high) = (Vector3.Min(low, vertex.Position), Vector3.Max(high, vertex.Position));
        if (model.Vertices.Length > 0) (Middle, Radius) = ((low + high) / 2, Vector3.Distance(low, high) / 2);
    }

    public Model Model { get; }

    /// <summary>What to draw where one of its units is so many pixels long.</summary>
    public ModelShape For(float pixelsPerUnit) => TriangleSize * pixelsPerUnit < FineTriangle ? Small : this;

    /// <summary>Roughly, in units.</summary>
    private float TriangleSize => Radius / MathF.Sqrt(Model.Indices.Length / 3f);

    private ModelShape Small => field ??= Model.Small is { } small ? new ModelShape(small) : this;

    /// <summary>Worked out when it is first drawn: the ground never needs one, and most of the street is out of sight.</summary>
    public OutlineShape Outline => field ??= new OutlineFinder(Model).Find();

    /// <summary>A bounding sphere of the model at rest, in its own space.</summary>
    public Vector3 Middle { get; }
    public float Radius { get; }
}
