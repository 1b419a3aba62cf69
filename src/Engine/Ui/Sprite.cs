using SkiaSharp;

namespace LadleLane.Engine;

/// <summary>
/// A picture that screens show: a drawing from assets/pictures, a photo of a model, or something painted by code.
/// It is painted once for each size in pixels and kept while it is in use.
/// </summary>
public sealed class Sprite
{
    private readonly Action<SKCanvas, SKRect> paint;

    /// <param name="name">Its address.</param>
    /// <param name="size">How large it is in points of the design canvas when nobody asks for another size.</param>
    /// <param name="stretches">Painted anew for any shape, as panels are, instead of pulled out of shape.</param>
    /// <param name="paint">Fills the rectangle it is given.</param>
    public Sprite(string name, Vector2 size, bool stretches, Action<SKCanvas, SKRect> paint)
    {
        Name = name;
        Size = size;
        Stretches = stretches;
        this.paint = paint;
    }

    public string Name { get; }

    public Vector2 Size { get; }

    public bool Stretches { get; }

    public static Sprite Of(SKImage image, string name = "") =>
        new(name, new Vector2(image.Width, image.Height), false, (canvas, area) =>
            canvas.DrawImage(image, area, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)));

    /// <summary>A shape that is painted anew for each size, so that buttons can change theirs like any picture.</summary>
    public static Sprite Of(PanelLook look, string name = "") => new(name, new Vector2(620, 160), true, (canvas, area) =>
    {
        var scale = DesignCanvas.Scale;
        canvas.Scale(scale);
        look.Paint(canvas, new SKRect(area.Left / scale, area.Top / scale, area.Right / scale, area.Bottom / scale), 1);
    });

    public static Sprite? Find(string address) => Assets.Load<Sprite>(address);

    /// <summary>The picture at this size in pixels, to be drawn in this frame and not to be kept.</summary>
    public SKImage At(int width, int height) => SpriteCache.Get(this, new SKSizeI(Math.Clamp(width, 1, 4096), Math.Clamp(height, 1, 4096)));

    internal SKImage Paint(SKSizeI size)
    {
        using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        paint(surface.Canvas, SKRect.Create(size));
        return surface.Snapshot();
    }

    internal static void RegisterKind() => Assets.Register("pictures", Read);

    private static Sprite Read(string file)
    {
        var name = Path.GetFileNameWithoutExtension(file);
        return Path.GetExtension(file) switch
        {
            ".svg" => Drawing(name, file),
            ".look" => Of(Shape(File.ReadAllText(file).Trim()), name),
            _ => Of(SKImage.FromEncodedData(file) ?? throw new InvalidDataException("it is no picture"), name),
        };
    }

    private static PanelLook Shape(string name) =>
        Assets.Load<PanelLook>(name) ?? throw new InvalidDataException($"there is no shape called '{name}'");

    private static Sprite Drawing(string name, string file)
    {
        var picture = DrawingFile.Load(file);
        var frame = picture.CullRect;
        return new Sprite(name, new Vector2(frame.Width, frame.Height), false, (canvas, area) =>
        {
            canvas.Scale(area.Width / frame.Width, area.Height / frame.Height);
            canvas.Translate(-frame.Left, -frame.Top);
            canvas.DrawPicture(picture);
        });
    }
}
