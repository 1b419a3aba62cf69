namespace LadleLane.Engine;

/// <summary>Turns a few points into a smooth line through all of them.</summary>
internal static class ClayCurve
{
    /// <param name="width">How many numbers make a point.</param>
    /// <param name="steps">Into how many pieces the way between two points is cut.</param>
    public static float[] Through(float[] numbers, int width, int steps, bool closed)
    {
        var points = numbers.Chunk(width).ToArray();
        float[] Point(int i) => points[closed ? (i + points.Length) % points.Length : Math.Clamp(i, 0, points.Length - 1)];
        var curve = new List<float>();
        for (var i = 0; i < (closed ? points.Length : points.Length - 1); i++)
            for (var step = 0; step < steps; step++)
                for (var n = 0; n < width; n++)
                    curve.Add(Between(Point(i - 1)[n], Point(i)[n], Point(i + 1)[n], Point(i + 2)[n], (float)step / steps));
        return closed ? [.. curve] : [.. curve, .. points[^1]];
    }

    private static float Between(float before, float from, float to, float after, float t) =>
        from + 0.5f * t * (to - before + t * (2 * before - 5 * from + 4 * to - after + t * (3 * (from - to) + after - before)));
}
