using SkiaSharp;

namespace LadleLane.Pictures;

/// <summary>A picture of the game, small enough to be stored.</summary>
internal sealed class SmallPicture(SKBitmap pixels)
{
    private const int Width = 270;

    /// <summary>
    /// Patches are compared by their mean colour, because each driver draws edges and lines in its own way. Of 3,600 patches a few may
    /// differ by more than these steps of 255; a machine that draws coarsely has none, a missing shadow changes over a hundred.
    /// </summary>
    private const int Patch = 6, Steps = 16, Few = 3;

    /// <summary>One that isn't there is black.</summary>
    public static SmallPicture Read(string file)
    {
        using var whole = File.Exists(file) ? SKBitmap.Decode(file) : new SKBitmap(Width, Width);
        var info = new SKImageInfo(Width, whole.Height * Width / whole.Width, SKColorType.Rgba8888, SKAlphaType.Opaque);
        return new SmallPicture(whole.Resize(info, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)));
    }

    public bool LooksLike(SmallPicture other) => pixels.Info.Size == other.Size && PatchesThatDiffer(other) <= Few;

    public SmallPicture Beside(SmallPicture other)
    {
        var both = new SKBitmap(pixels.Width + other.Size.Width, Math.Max(pixels.Height, other.Size.Height));
        using var canvas = new SKCanvas(both);
        Paint(canvas, 0);
        other.Paint(canvas, pixels.Width);
        return new SmallPicture(both);
    }

    public void Save(string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using var file = File.Create(path);
        pixels.Encode(file, SKEncodedImageFormat.Png, 100);
    }

    private SKSizeI Size => pixels.Info.Size;

    private void Paint(SKCanvas canvas, int left) => canvas.DrawBitmap(pixels, left, 0, SKSamplingOptions.Default);

    private int PatchesThatDiffer(SmallPicture other)
    {
        var count = 0;
        for (var y = 0; y + Patch <= pixels.Height; y += Patch)
            for (var x = 0; x + Patch <= pixels.Width; x += Patch)
                if (Enumerable.Range(0, 3).Any(channel => Math.Abs(Mean(x, y, channel) - other.Mean(x, y, channel)) > Steps)) count++;
        return count;
    }

    private int Mean(int left, int top, int channel)
    {
        var bytes = pixels.GetPixelSpan();
        var sum = 0;
        for (var y = top; y < top + Patch; y++)
            for (var x = left; x < left + Patch; x++) sum += bytes[(y * pixels.Width + x) * 4 + channel];
        return sum / (Patch * Patch);
    }
}
