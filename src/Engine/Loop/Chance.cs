namespace LadleLane.Engine;

/// <summary>The one source of chance. The host seeds it, so the same run can be had again.</summary>
public static class Chance
{
    private static Random random = new(0);

    public static void Reset(int seed) => random = new Random(seed);

    /// <summary>A whole number from min up to, but not including, max.</summary>
    public static int Range(int min, int max) => random.Next(min, Math.Max(min + 1, max));

    public static float Range(float min, float max) => min + (max - min) * random.NextSingle();

    public static float Value => random.NextSingle();

    public static bool Percent(double percent) => random.NextDouble() * 100 < percent;

    public static T Pick<T>(IReadOnlyList<T> list) => list[random.Next(list.Count)];

    public static Guid NewId()
    {
        Span<byte> bytes = stackalloc byte[16];
        random.NextBytes(bytes);
        return new Guid(bytes);
    }
}
