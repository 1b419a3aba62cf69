namespace LadleLane.Engine;

/// <summary>The skin of a single shape: rings of vertices, each joined to the one before, and lids on flat ends.</summary>
internal sealed class ClaySkin(ClayShape shape, byte slot, List<ModelVertex> vertices, List<uint> indices)
{
    private int last = -1;

    public void Cap(Vector2[] flat)
    {
        foreach (var (a, b, c) in ClayOutline.Fill(flat)) Triangle(last + a, last + b, last + c);
    }

    public void Ring((Vector3 Point, Vector3 Normal)[] ring)
    {
        var first = vertices.Count;
        foreach (var (point, normal) in ring)
            vertices.Add(new()
            {
                Position = Vector3.Transform(point, shape.Place),
                Normal = Vector3.Normalize(Vector3.TransformNormal(normal, shape.Place)),
                Slot = slot,
                Bone0 = (byte)shape.Bone,
                Weight0 = 1,
            });
        for (var i = 0; last >= 0 && i < ring.Length; i++)
        {
            var next = (i + 1) % ring.Length;
            Triangle(last + i, last + next, first + next);
            Triangle(last + i, first + next, first + i);
        }
        last = first;
    }

    /// <summary>Winds the triangle to agree with its vertex normals, and skips degenerate ones.</summary>
    private void Triangle(int a, int b, int c)
    {
        ModelVertex first = vertices[a], second = vertices[b], third = vertices[c];
        var face = Vector3.Cross(second.Position - first.Position, third.Position - first.Position);
        if (face.LengthSquared() < 1e-13f) return;
        if (Vector3.Dot(face, first.Normal + second.Normal + third.Normal) < 0) (b, c) = (c, b);
        indices.AddRange([(uint)a, (uint)b, (uint)c]);
    }
}
