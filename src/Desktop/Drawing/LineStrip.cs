using System.Runtime.CompilerServices;

namespace LadleLane.Desktop;

/// <summary>One piece of the line around a thing: a strip that begins at an edge and reaches outwards.</summary>
internal static class LineStrip
{
    /// <summary>Pieces narrower than so many lines go without one.</summary>
    public const float Speck = 1.5f;

    /// <summary>A direction of this length is one line wide; the shader knows it too. Sharp corners need longer ones.</summary>
    public const float Whole = sbyte.MaxValue / 1.5f;

    /// <summary>Pieces narrower than so many lines get a finer one, or eyes and grains of rice would drown in ink.</summary>
    private const float Broad = 7, Finest = 0.4f;

    /// <param name="thickness">How thick the piece is, in lines.</param>
    public static float WidthFor(float thickness) => Whole * Math.Clamp(thickness / Broad, Finest, 1);

    /// <summary>The edge runs with its thing on the left; start and end are the directions outwards at its two vertices.</summary>
    public static void Lay(
        in DrawnVertex from, Vector2 start, in DrawnVertex to, Vector2 end, float line, float width, Span<DrawnVertex> strip)
    {
        var along = new Vector2(to.Place.X - from.Place.X, to.Place.Y - from.Place.Y);
        if (along.LengthSquared() > line * line)
        {
            along = Vector2.Normalize(along);
            var outwards = new Vector2(along.Y, -along.X);
            start = Mitre(start, outwards, -along);
            end = Mitre(end, outwards, along);
        }
        Fill(from, start * width, strip);
        Fill(to, end * width, strip[2..]);
    }

    /// <summary>A plain strip that reaches in the same direction at both ends.</summary>
    public static void Lay(in DrawnVertex from, in DrawnVertex to, Vector2 direction, Span<DrawnVertex> strip)
    {
        Fill(from, direction, strip);
        Fill(to, direction, strip[2..]);
    }

    /// <summary>Keeps the line as wide at a box's corner as in its middle, and leans its end to meet the next piece.</summary>
    private static Vector2 Mitre(Vector2 direction, Vector2 outwards, Vector2 beyond) =>
        outwards + beyond * Math.Clamp(Vector2.Dot(direction, beyond) / Math.Max(Vector2.Dot(direction, outwards), 0.01f), -0.2f, 1);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static void Fill(in DrawnVertex vertex, Vector2 direction, Span<DrawnVertex> sides)
    {
        var x = (sbyte)float.ConvertToIntegerNative<int>(direction.X);
        var y = (sbyte)float.ConvertToIntegerNative<int>(direction.Y);
        sides[0] = vertex;
        sides[1] = vertex;
        sides[0].Light = -short.MaxValue;
        sides[0].OutwardsX = x;
        sides[0].OutwardsY = y;
        sides[1].Light = short.MaxValue;
        sides[1].OutwardsX = x;
        sides[1].OutwardsY = y;
    }
}
