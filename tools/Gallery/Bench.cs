using System.Diagnostics;
using SkiaSharp;

namespace LadleLane.Gallery;

/// <summary>What a street with its buttons and one open popup costs at 540x960, painted by the processor alone.</summary>
internal static class Bench
{
    private const int Frames = 300;

    public static void Run()
    {
        using var surface = SKSurface.Create(new SKImageInfo(540, 960));
        var street = Scenes.Current.Add(Pages.Street());
        var popup = Scenes.Current.Add(Pages.Popup());
        var gold = (Label)Screens.FindByName("Gold")!.Find("Amount")!;
        var card = (Widget)popup.FindBelow("Card")!;
        var count = 0;
        Measure("quiet", surface, () => { });
        Measure("a counter rolls", surface, () => gold.Text = (++count).ToLookUpString());
        Measure("the popup fades in", surface, () => card.Alpha = ++count % 20 / 20f);
        card.Alpha = 1;
        Measure("the popup swells in", surface, () => card.LocalScale = new Vector3(0.8f + ++count % 20 / 100f));
        card.IsFrozen = true;
        Measure("the same, frozen", surface,
            () => (card.Alpha, card.LocalScale) = (0.5f + count % 20 / 40f, new Vector3(0.8f + ++count % 20 / 100f)));
        card.IsFrozen = false;
        card.Alpha = 1;
        card.LocalScale = Vector3.One;
        Measure("everything anew", surface, Screens.RepaintAll);
        street.Destroy();
        popup.Destroy();
    }

    private static void Measure(string what, SKSurface surface, Action change)
    {
        var times = new List<double>();
        for (var frame = 0; frame < 40; frame++) Frame(surface, change);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var frame = 0; frame < Frames; frame++)
        {
            var start = Stopwatch.GetTimestamp();
            Frame(surface, change);
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        var bytes = (GC.GetAllocatedBytesForCurrentThread() - before) / Frames;
        times.Sort();
        Console.WriteLine($"{what,-22} {times[Frames / 2],6:F2} ms median {times[Frames * 99 / 100],6:F2} ms 99th {bytes,6} bytes");
    }

    private static void Frame(SKSurface surface, Action change)
    {
        change();
        Screens.Draw(surface.Canvas, 540, 960);
    }
}
