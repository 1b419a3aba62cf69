// Pictures of models: look OUT.png [--unit PIXELS] [--turns 0,90,180] [--coat NAME] MODEL...
// Without --unit every model fills its cell; 107 is its size in a game window of 1080x1920.
using LadleLane.Look;
using SkiaSharp;

var options = new Dictionary<string, string>();
var names = new List<string>();
for (var i = 1; i < args.Length; i++)
    if (args[i].StartsWith("--")) options[args[i][2..]] = args[++i];
    else names.Add(args[i]);
var turns = options.GetValueOrDefault("turns", "0").Split(',').Select(float.Parse).ToArray();
var cell = int.Parse(options.GetValueOrDefault("cell", "360"));
Assets.Open(options.GetValueOrDefault("assets", "assets"));
Assets.Register("models", ModelFile.Load);

using var sheet = new SKBitmap(cell * turns.Length, cell * names.Count);
using var canvas = new SKCanvas(sheet);
for (var row = 0; row < names.Count; row++)
    for (var column = 0; column < turns.Length; column++)
        using (var picture = Draw(names[row], turns[column])) canvas.DrawBitmap(picture, column * cell, row * cell, SKSamplingOptions.Default);
using var file = File.Create(args[0]);
sheet.Encode(file, SKEncodedImageFormat.Png, 100);

SKBitmap Draw(string name, float turn)
{
    var model = Assets.Load<Model>(name)!;
    var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
    foreach (var vertex in model.Vertices) (low, high) = (Vector3.Min(low, vertex.Position), Vector3.Max(high, vertex.Position));
    var middle = (low + high) / 2;
    var unit = options.TryGetValue("unit", out var given) ? float.Parse(given) : cell * 1.25f / (high - low).Length();
    var painter = new Painter(cell, cell, unit, middle + new Vector3(-14, 17, 20), middle, Palette.Of("sand"));
    var bones = model.Bones.Select(_ => Matrix4x4.Identity).ToArray();
    painter.Draw(model, [], bones, Matrix4x4.CreateTranslation(-middle) * Matrix4x4.CreateRotationY(turn * MathF.PI / 180) * Matrix4x4.CreateTranslation(middle));
    return painter.Picture();
}
