namespace LadleLane.Desktop;

/// <summary>One piece of the line around a thing: a strip that begins at an edge and reaches outwards.</summary>
internal static class LineStrip
{
    /// <summary>Pieces narrower than so many lines go without one.</summary>
    public const float Speck = 1.5f;

    /// <summary>A way of this length is one line wide; the shader knows it too. Sharp corners need longer ones.</summary>
    public const float Whole = sbyte.MaxValue / 1.5f;

    /// <summary>Pieces narrower than so many lines get a finer one, or eyes and grains of rice would drown in ink.</summary>
    private const float Broad = 7, Finest = 0.4f;

    /// <summary>The edge runs with its thing on the left.</summary>
    /// <param name="girth">How broad the piece is, in lines.</param>
    public static void Lay(in DrawnCorner from, in DrawnCorner to, float line, float girth, Span<DrawnCorner> strip)
    {
        var (start, end) = (new Vector2(from.WayX, from.WayY) / sbyte.MaxValue, new Vector2(to.WayX, to.WayY) / sbyte.MaxValue);
        var along = new Vector2(to.Place.X - from.Place.X, to.Place.Y - from.Place.Y);
        if (along.LengthSquared() > line * line)
        {
            along = Vector2.Normalize(along);
            var outwards = new Vector2(along.Y, -along.X);
            (start, end) = (Mitre(start, outwards, -along), Mitre(end, outwards, along));
        }
        var width = Whole * Math.Clamp(girth / Broad, Finest, 1);
        Fill(from, start * width, strip);
        Fill(to, end * width, strip[2..]);
    }

    /// <summary>A plain strip that reaches the same way at both ends.</summary>
    public static void Lay(in DrawnCorner from, in DrawnCorner to, Vector2 way, Span<DrawnCorner> strip)
    {
        Fill(from, way, strip);
        Fill(to, way, strip[2..]);
    }

    /// <summary>Keeps the line as wide at a box's corner as in its middle, and leans its end to meet the next piece.</summary>
    private static Vector2 Mitre(Vector2 way, Vector2 outwards, Vector2 beyond) =>
        outwards + beyond * Math.Clamp(Vector2.Dot(way, beyond) / Math.Max(Vector2.Dot(way, outwards), 0.01f), -0.2f, 1);

    private static void Fill(DrawnCorner corner, Vector2 way, Span<DrawnCorner> sides)
    {
        (corner.WayX, corner.WayY) = ((sbyte)way.X, (sbyte)way.Y);
        sides[0] = corner with { Light = -short.MaxValue };
        sides[1] = corner with { Light = short.MaxValue };
    }
}
