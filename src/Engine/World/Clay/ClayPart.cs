namespace LadleLane.Engine;

/// <summary>Shapes that are made together: melted into one skin of a given number of triangles, or each by itself.</summary>
public sealed class ClayPart
{
    public bool Melted => Triangles > 0;
    public int Triangles { get; init; }

    /// <summary>The width of the grid that melted shapes are felt out with.</summary>
    public float Grain { get; init; } = 0.03f;
    public List<ClayShape> Shapes { get; } = [];

    public void Build(Dictionary<string, byte> slots, List<ModelVertex> vertices, List<uint> indices)
    {
        if (Shapes.Count == 0) return;
        if (Melted) Melt(new ClayField(Shapes, slots), vertices, indices);
        else foreach (var shape in Shapes) new ClaySolid(shape, new(shape, slots[shape.Slot], vertices, indices)).Make();
    }

    private void Melt(ClayField field, List<ModelVertex> vertices, List<uint> indices)
    {
        var surface = new ClaySurface(field, Grain);
        var faces = ClayThinning.Thin(surface.Points, surface.Faces, field.Normal, Triangles);
        var made = new Dictionary<(int, byte), uint>();
        foreach (var face in faces)
            for (var corner = 0; corner < 3; corner++)
            {
                if (!made.TryGetValue((face[corner], face.Slot), out var index))
                {
                    made[(face[corner], face.Slot)] = index = (uint)vertices.Count;
                    vertices.Add(Vertex(field, surface.Points[face[corner]], face.Slot));
                }
                indices.Add(index);
            }
    }

    private static ModelVertex Vertex(ClayField field, Vector3 point, byte slot)
    {
        var vertex = new ModelVertex { Position = field.Settle(point), Slot = slot };
        vertex.Normal = field.Normal(vertex.Position);
        field.Carry(ref vertex);
        return vertex;
    }
}
