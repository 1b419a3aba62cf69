using SkiaSharp;

namespace LadleLane.Engine;

/// <summary>
/// The colours that models, effects and widgets call by name. The Engine has none of its own: the game sets <see cref="All"/> before
/// the first file is read.
/// </summary>
public static class NamedColours
{
    public static IReadOnlyDictionary<string, uint> All { get; set; } = new Dictionary<string, uint>();

    public static uint Of(string colour) => All.Find(colour);

    public static bool Has(string name) => All.ContainsKey(name);

    /// <summary>By name, or written as "E86A5E".</summary>
    public static uint Find(this IReadOnlyDictionary<string, uint> colours, string colour) =>
        colours.TryGetValue(colour, out var known) ? known : Convert.ToUInt32(colour, 16);

    internal static SKColor OnScreen(string colour) => new(0xFF000000 | Of(colour));
}
