using System.Diagnostics;
using LadleLane.Gallery;
using SkiaSharp;

// Shows every widget and the letters of every language as pictures, and says what painting costs:
//   dotnet run --project tools/Gallery [FOLDER]
var folder = args.Length > 0 ? args[0] : ".";
Directory.CreateDirectory(folder);
GameLoop.Start(DateTime.UnixEpoch, 1);
Log.Sink = (_, line) => Console.WriteLine(line);
Assets.Open(Path.GetFullPath("assets"));

foreach (var (name, page) in Pages.All)
    foreach (var (width, height) in new[] { (540, 960), (1080, 1920) })
        Save(page, $"{name}-{width}", width, height);

void Save(Func<Canvas> page, string name, int width, int height)
{
    using var surface = SKSurface.Create(new SKImageInfo(width, height));
    DesignCanvas.Resize(width, height);
    var canvas = Scenes.Current.Add(page());
    for (var frame = 0; frame < 30; frame++) GameLoop.Step(1 / 60.0, Clocks.UtcNow);
    surface.Canvas.Clear(new SKColor(0xFFB9D9A8));
    Screens.Draw(surface.Canvas, width, height);
    using var picture = surface.Snapshot();
    using var file = File.Create(Path.Combine(folder, name + ".png"));
    picture.Encode(SKEncodedImageFormat.Png, 90).SaveTo(file);
    canvas.Destroy();
}
