using SkiaSharp;

namespace LadleLane.Engine;

/// <summary>The sprites that were painted lately, each at the size it was wanted in. What went longest unused makes room.</summary>
internal static class SpriteCache
{
    /// <summary>So many times the design canvas could be covered with what is kept.</summary>
    private const int Canvases = 5;

    /// <summary>Frames for which a picture stays however full the cache is, or a crowded screen would paint it over and over.</summary>
    private const int Recent = 30;

    private static readonly Dictionary<(Sprite Sprite, SKSizeI Size), Entry> entries = [];
    private static float paintedFor;
    private static long pixels;

    public static SKImage Get(Sprite sprite, SKSizeI size)
    {
        if (paintedFor != DesignCanvas.Scale) Reset();
        paintedFor = DesignCanvas.Scale;
        if (!entries.TryGetValue((sprite, size), out var entry)) entry = Add(sprite, size);
        entry.Used = Clocks.Frame;
        return entry.Image;
    }

    public static void Reset()
    {
        foreach (var entry in entries.Values) entry.Image.Dispose();
        entries.Clear();
        paintedFor = 0;
        pixels = 0;
    }

    private static Entry Add(Sprite sprite, SKSizeI size)
    {
        var entry = new Entry(sprite.Paint(size));
        pixels += size.Width * size.Height;
        MakeRoom();
        return entries[(sprite, size)] = entry;
    }

    private static void MakeRoom()
    {
        var most = Canvases * DesignCanvas.Width * DesignCanvas.Height * paintedFor * paintedFor;
        while (entries.Count > 0 && pixels > most)
        {
            var (key, oldest) = entries.MinBy(kept => kept.Value.Used);
            if (oldest.Used > Clocks.Frame - Recent) return;
            pixels -= key.Size.Width * key.Size.Height;
            entries.Remove(key);
            oldest.Image.Dispose();
        }
    }

    private sealed class Entry(SKImage image)
    {
        public SKImage Image => image;
        public long Used { get; set; }
    }
}
