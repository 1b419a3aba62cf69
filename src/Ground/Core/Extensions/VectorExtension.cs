/*
 * Changes single axes of 3D vectors, sums and normalises them, and reads 2D vectors as ranges.
 * Each method returns a new value and leaves the given vector as it was, so the result has to be
 * used. Directions go through one guarded normalisation, and random numbers come from Chance.
 */
namespace LadleLane.Game;

public static class Vector3Extension
{
    /// <summary>
    /// Dump zeroes the axes that it names and keeps the others: DumpXZ of (1, 2, 3) is (0, 2, 0).
    /// </summary>
    public static Vector3 DumpX(this Vector3 vector) => vector with { X = 0 };

    public static Vector3 DumpY(this Vector3 vector) => vector with { Y = 0 };

    public static Vector3 DumpZ(this Vector3 vector) => vector with { Z = 0 };

    public static Vector3 DumpXY(this Vector3 vector) => new(0, 0, vector.Z);

    public static Vector3 DumpXZ(this Vector3 vector) => new(0, vector.Y, 0);

    public static Vector3 DumpYZ(this Vector3 vector) => new(vector.X, 0, 0);

    public static Vector3 FlipX(this Vector3 vector) => vector * new Vector3(-1, 1, 1);

    public static Vector3 FlipY(this Vector3 vector) => vector * new Vector3(1, -1, 1);

    public static Vector3 FlipZ(this Vector3 vector) => vector * new Vector3(1, 1, -1);

    public static Vector3 FlipXZ(this Vector3 vector) => vector * new Vector3(-1, 1, -1);

    public static Vector3 SetX(this Vector3 vector, float value) => vector with { X = value };

    public static Vector3 SetY(this Vector3 vector, float value) => vector with { Y = value };

    public static Vector3 SetZ(this Vector3 vector, float value) => vector with { Z = value };

    public static Vector3 MultiplyXYZ(this Vector3 vector, Vector3 by) => vector * by;

    /// <summary>
    /// The vector only lends the call its name; each axis gets a draw of its own, so the three
    /// differ.
    /// </summary>
    public static Vector3 RandomXYZ(this Vector3 _, float min = 0, float max = 1) =>
        new(Chance.Range(min, max), Chance.Range(min, max), Chance.Range(min, max));

    /// <summary>
    /// Starts from zero, which is also the sum of an empty sequence.
    /// </summary>
    public static Vector3 Sum(this IEnumerable<Vector3> vectors) => vectors.Aggregate(Vector3.Zero, (sum, vector) => sum + vector);

    /// <summary>The direction along the ground as a unit vector; zero when there is none.</summary>
    public static Vector3 DumpYAndNormalize(this Vector3 vector) => vector.DumpY().Direction();

    /// <summary>
    /// Normalising a zero vector would divide by zero and spread NaN into places and rotations, so
    /// a length up to 0.00001 counts as no direction.
    /// </summary>
    internal static Vector3 Direction(this Vector3 way) => way.Length() > 0.00001f ? Vector3.Normalize(way) : Vector3.Zero;
}

/// <summary>Reads two numbers as a range.</summary>
public static class Vector2Extension
{
    public static float RandomFromXY(this Vector2 range) => Chance.Range(range.X, range.Y);

    /// <summary>
    /// For the range (10, 20) a share of 0.25 gives 12.5. Shares outside 0 to 1 stop at the ends,
    /// and X may be the larger one.
    /// </summary>
    public static float LerpFromXY(this Vector2 range, float share) => range.X + (range.Y - range.X) * Math.Clamp(share, 0, 1);

    /// <summary>
    /// The reverse of LerpFromXY: 12.5 in (10, 20) gives 0.25, and in (20, 10) 0.75. A range
    /// without width gives 0, as it would divide by zero.
    /// </summary>
    public static float InverseLerpFromXY(this Vector2 range, float value) =>
        range.X == range.Y ? 0 : Math.Clamp((value - range.X) / (range.Y - range.X), 0, 1);

    public static Vector2 Swap(this Vector2 range) => new(range.Y, range.X);
}
