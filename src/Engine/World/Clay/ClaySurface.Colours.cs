namespace LadleLane.Engine;

/// <summary>Cuts the mesh along the lines where two colours meet, so that none bleeds into the next.</summary>
internal sealed partial class ClaySurface
{
    private readonly Dictionary<(int, int), int> cuts = [];

    private void CutColours()
    {
        var slots = Points.Select(field.Slot).ToList();
        var whole = Faces.ToArray();
        Faces.Clear();
        foreach (var face in whole) Cut(face, slots);
    }

    private void Cut(ClayFace face, List<byte> slots)
    {
        var (a, b, c) = (face.A, face.B, face.C);
        if (slots[a] == slots[b] && slots[b] == slots[c]) Faces.Add(face with { Slot = slots[a] });
        else if (slots[a] != slots[b] && slots[b] != slots[c] && slots[c] != slots[a]) CutInThree(a, b, c, slots);
        else if (slots[b] == slots[c]) CutInTwo(a, b, c, slots);
        else if (slots[c] == slots[a]) CutInTwo(b, c, a, slots);
        else CutInTwo(c, a, b, slots);
    }

    private void CutInTwo(int alone, int next, int last, List<byte> slots)
    {
        int first = Border(alone, next, slots), second = Border(alone, last, slots);
        Faces.Add(new(alone, first, second, slots[alone]));
        Faces.Add(new(first, next, last, slots[next]));
        Faces.Add(new(first, last, second, slots[next]));
    }

    private void CutInThree(int a, int b, int c, List<byte> slots)
    {
        int ab = Border(a, b, slots), bc = Border(b, c, slots), ca = Border(c, a, slots), middle = Points.Count;
        Points.Add((Points[ab] + Points[bc] + Points[ca]) / 3);
        slots.Add(slots[a]);
        foreach (var (corner, next, last) in new[] { (a, ab, ca), (b, bc, ab), (c, ca, bc) })
        {
            Faces.Add(new(corner, next, middle, slots[corner]));
            Faces.Add(new(corner, middle, last, slots[corner]));
        }
    }

    /// <summary>The point of an edge where the colour changes; the neighbouring face finds the same one.</summary>
    private int Border(int a, int b, List<byte> slots)
    {
        if (cuts.TryGetValue((Math.Min(a, b), Math.Max(a, b)), out var known)) return known;
        float near = 0, far = 1;
        for (var i = 0; i < 8; i++)
        {
            var middle = (near + far) / 2;
            if (field.Slot(Vector3.Lerp(Points[a], Points[b], middle)) == slots[a]) near = middle;
            else far = middle;
        }
        Points.Add(Vector3.Lerp(Points[a], Points[b], Math.Clamp(near, 0.04f, 0.96f)));
        slots.Add(slots[a]);
        return cuts[(Math.Min(a, b), Math.Max(a, b))] = Points.Count - 1;
    }
}
