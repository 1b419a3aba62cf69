using LadleLane.Gallery;
using SkiaSharp;

// Shows every widget and the letters of every language as pictures:
//   dotnet run --project tools/Gallery -- FOLDER [PICTURE BEHIND THE SCREENS]
// The game's own screens are looked at in the game: a script opens each with "show NAME".
var folder = args[0];
Directory.CreateDirectory(folder);
Assets.Open(Path.GetFullPath("assets"));
GameStart.ResetAll();
GameLoop.Start(DateTime.UnixEpoch, 1);
Log.Sink = (_, line) => Console.WriteLine(line);
for (var load = TableDataManager.LoadAllAsync(); !load.IsCompleted;) GameLoop.Step(0, Clocks.UtcNow);
using var behind = args.Length > 1 ? SKImage.FromEncodedData(args[1]) : null;

foreach (var (name, canvases) in Pages.All)
    foreach (var (width, height) in new[] { (540, 960), (1080, 1920), (1280, 720) })
        Save(canvases, $"{name}-{width}", width, height);

void Save(Func<Canvas>[] canvases, string name, int width, int height)
{
    DesignCanvas.Resize(width, height);
    var shown = canvases.Select(make => Scenes.Current.Add(make())).ToArray();
    for (var frame = 0; frame < 30; frame++) GameLoop.Step(1 / 60.0, Clocks.UtcNow);
    Picture(name, width, height);
    foreach (var canvas in shown) canvas.Destroy();
}

void Picture(string name, int width, int height)
{
    using var surface = SKSurface.Create(new SKImageInfo(width, height));
    surface.Canvas.Clear(new SKColor(0xFFB9D9A8));
    if (behind is not null) surface.Canvas.DrawImage(behind, new SKRect(0, 0, width, height), new SKSamplingOptions(SKFilterMode.Linear));
    Screens.Draw(surface.Canvas, width, height);
    using var picture = surface.Snapshot();
    using var file = File.Create(Path.Combine(folder, name + ".png"));
    picture.Encode(SKEncodedImageFormat.Png, 90).SaveTo(file);
}
