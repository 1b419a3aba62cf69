using System.Runtime.CompilerServices;
using SkiaSharp;
using Svg.Skia;

namespace LadleLane.Engine;

/// <summary>
/// Reads drawings. Understanding an SVG takes a quarter of a second when the first one comes, so they are turned into
/// plain strokes while the game is built; one that isn't yet, or was changed since, is read as it is.
/// </summary>
public static class DrawingFile
{
    public static SKPicture Load(string file)
    {
        if (!IsFresh(file)) return Make(file);
        using var strokes = File.OpenRead(BakedPath(file));
        return SKPicture.Deserialize(strokes) ?? Make(file);
    }

    public static void Bake(string file)
    {
        if (IsFresh(file)) return;
        using var drawing = Make(file);
        using var strokes = File.Create(BakedPath(file));
        drawing.Serialize(strokes);
    }

    private static bool IsFresh(string file) =>
        File.Exists(BakedPath(file)) && File.GetLastWriteTimeUtc(BakedPath(file)) >= File.GetLastWriteTimeUtc(file);

    private static string BakedPath(string file) => Path.Combine(Assets.BakedFolder, Path.GetFileNameWithoutExtension(file) + ".strokes");

    /// <summary>A method of its own, so that the library is only loaded when it is needed.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static SKPicture Make(string file)
    {
        var drawing = new SKSvg();
        return drawing.Load(file) ?? throw new InvalidDataException("it is no drawing");
    }
}
