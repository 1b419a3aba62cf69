using System.Buffers.Binary;
using System.Text;
using SkiaSharp;

namespace LadleLane.Look;

/// <summary>One thing in all the sizes that a desktop asks for: .ico for Windows, .icns for Macs.</summary>
/// <param name="draw">Pictures the thing, so many pixels wide. Its outline is as thin at each size, so each is drawn by itself.</param>
internal sealed class IconFile(Func<int, SKBitmap> draw)
{
    private static readonly int[] windows = [16, 20, 24, 32, 40, 48, 64, 256];

    private static readonly (string Kind, int Size)[] mac =
        [("ic11", 32), ("ic12", 64), ("ic07", 128), ("ic13", 256), ("ic08", 256), ("ic14", 512), ("ic09", 512), ("ic10", 1024)];

    public void Save(string path)
    {
        using var to = new BinaryWriter(File.Create(path));
        if (path.EndsWith(".icns")) WriteForMac(to);
        else WriteForWindows(to);
    }

    private void WriteForMac(BinaryWriter to)
    {
        var parts = mac.Select(part => (part.Kind, Data: Png(part.Size))).ToArray();
        Head(to, "icns", parts.Sum(part => part.Data.Length + 8));
        foreach (var (kind, data) in parts)
        {
            Head(to, kind, data.Length);
            to.Write(data);
        }
    }

    private static void Head(BinaryWriter to, string kind, int length)
    {
        to.Write(Encoding.ASCII.GetBytes(kind));
        to.Write(BinaryPrimitives.ReverseEndianness(length + 8));
    }

    private void WriteForWindows(BinaryWriter to)
    {
        var parts = windows.Select(size => (Size: size, Data: Png(size))).ToArray();
        to.Write([0, 0, 1, 0, (byte)parts.Length, 0]);
        var at = 6 + 16 * parts.Length;
        foreach (var (size, data) in parts)
        {
            to.Write([(byte)size, (byte)size, 0, 0, 1, 0, 32, 0]);
            to.Write(data.Length);
            to.Write(at);
            at += data.Length;
        }
        foreach (var (_, data) in parts) to.Write(data);
    }

    private byte[] Png(int size)
    {
        using var picture = draw(Math.Clamp(size * 2, 64, 1024));
        using var shrunk = picture.Resize(new SKSizeI(size, size), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        using var data = shrunk.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }
}
