namespace LadleLane.Engine;

/// <summary>Lines in the plane that become edges of solids: hard corners are cut by a small bevel that catches the light.</summary>
internal static class ClayOutline
{
    private const float SmoothCorner = 0.78f;

    /// <returns>The depth is how far a point can move inwards before it meets the next, or a bevel would fold over.</returns>
    public static List<(Vector2 Point, Vector2 Normal, float Depth)> Soften(Vector2[] line, bool closed, float round)
    {
        var soft = new List<(Vector2, Vector2, float)>();
        for (var i = 0; i < line.Length; i++)
        {
            var before = closed || i > 0 ? line[i] - line[(i + line.Length - 1) % line.Length] : line[1] - line[0];
            var after = closed || i < line.Length - 1 ? line[(i + 1) % line.Length] - line[i] : before;
            var bevel = MathF.Min(round, 0.45f * MathF.Min(before.Length(), after.Length()));
            before = Vector2.Normalize(before);
            after = Vector2.Normalize(after);
            var straight = Vector2.Dot(before, after);
            var depth = Cross(before, after) > 0 ? MathF.Min(round, bevel * MathF.Sqrt((1 + straight) / (1 - straight))) : round;
            if (straight > SmoothCorner) soft.Add((line[i], Right(Vector2.Normalize(before + after)), round));
            else soft.AddRange([(line[i] - before * bevel, Right(before), depth), (line[i] + after * bevel, Right(after), depth)]);
        }
        return soft;
    }

    /// <summary>The same outline, wound anticlockwise.</summary>
    public static Vector2[] LeftTurning(Vector2[] outline)
    {
        var area = 0f;
        for (var i = 0; i < outline.Length; i++) area += Cross(outline[i], outline[(i + 1) % outline.Length]);
        return area < 0 ? [.. outline.Reverse()] : outline;
    }

    /// <summary>Triangulates a flat outline by ear clipping.</summary>
    public static IEnumerable<(int, int, int)> Fill(IReadOnlyList<Vector2> outline)
    {
        var left = Enumerable.Range(0, outline.Count)
            .Where(i => (outline[i] - outline[(i + 1) % outline.Count]).LengthSquared() > 1e-9f).ToList();
        while (left.Count > 2)
        {
            var ear = Math.Max(0, Enumerable.Range(0, left.Count).ToList().FindIndex(i => IsEar(outline, left, i)));
            yield return (left[(ear + left.Count - 1) % left.Count], left[ear], left[(ear + 1) % left.Count]);
            left.RemoveAt(ear);
        }
    }

    private static bool IsEar(IReadOnlyList<Vector2> outline, List<int> left, int ear)
    {
        Vector2 a = outline[left[(ear + left.Count - 1) % left.Count]], b = outline[left[ear]], c = outline[left[(ear + 1) % left.Count]];
        if (Cross(b - a, c - b) <= 0) return false;
        foreach (var index in left)
        {
            var p = outline[index];
            if (p != a && p != b && p != c && Cross(b - a, p - a) >= 0 && Cross(c - b, p - b) >= 0 && Cross(a - c, p - c) >= 0)
                return false;
        }
        return true;
    }

    private static Vector2 Right(Vector2 direction) => new(direction.Y, -direction.X);

    private static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}
