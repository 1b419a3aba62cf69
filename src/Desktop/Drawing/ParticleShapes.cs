using Silk.NET.OpenGL;
using SkiaSharp;

namespace LadleLane.Desktop;

/// <summary>The pictures of all particles side by side. They are white with a darker rim, so that any colour suits them.</summary>
internal static class ParticleShapes
{
    private const int Cell = 64, Halvings = 6;
    private static readonly ParticleShape[] all = Enum.GetValues<ParticleShape>();
    private static readonly SKColor rim = new(150, 130, 140);

    public static Vector4 PartOf(ParticleShape shape) => new((float)shape / all.Length, 1, ((int)shape + 1f) / all.Length, 0);

    public static uint Upload(GL gl)
    {
        using var picture = Paint();
        var texture = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, texture);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)TextureMinFilter.LinearMipmapLinear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMaxLevel, Halvings);
        UploadMipmaps(gl, picture, level: 0);
        return texture;
    }

    /// <summary>OpenGL could make them, but without a card it would first compile shaders for a tenth of a second.</summary>
    private static unsafe void UploadMipmaps(GL gl, SKBitmap picture, int level)
    {
        gl.TexImage2D(TextureTarget.Texture2D, level, InternalFormat.Rgba8, (uint)picture.Width, (uint)picture.Height, 0,
            PixelFormat.Rgba, PixelType.UnsignedByte, (void*)picture.GetPixels());
        if (level == Halvings) return;
        using var half = picture.Resize(new SKSizeI(picture.Width / 2, picture.Height / 2), new SKSamplingOptions(SKFilterMode.Linear));
        UploadMipmaps(gl, half, level + 1);
    }

    private static SKBitmap Paint()
    {
        var picture = new SKBitmap(new SKImageInfo(Cell * all.Length, Cell, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(picture);
        canvas.Clear(SKColors.Transparent);
        canvas.Translate(Cell / 2, Cell / 2);
        foreach (var shape in all)
        {
            if (shape == ParticleShape.Puff) PaintPuff(canvas);
            else PaintOutlined(canvas, Outline(shape));
            if (shape == ParticleShape.Coin) PaintInner(canvas, "M-7,0 A7,10 0 1 0 7,0 A7,10 0 1 0 -7,0 Z");
            canvas.Translate(Cell, 0);
        }
        return picture;
    }

    private static void PaintPuff(SKCanvas canvas)
    {
        using var fade = SKShader.CreateRadialGradient(SKPoint.Empty, 28,
            [SKColors.White, SKColors.White.WithAlpha(210), SKColors.White.WithAlpha(0)], [0, 0.55f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = fade, IsAntialias = true };
        canvas.DrawCircle(0, 0, 28, paint);
    }

    private static void PaintOutlined(SKCanvas canvas, string outline)
    {
        using var path = SKPath.ParseSvgPathData(outline);
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Color = rim,
            Style = SKPaintStyle.StrokeAndFill,
            StrokeWidth = 9,
            StrokeJoin = SKStrokeJoin.Round,
        };
        canvas.DrawPath(path, paint);
        paint.Color = SKColors.White;
        paint.StrokeWidth = 2;
        canvas.DrawPath(path, paint);
    }

    private static void PaintInner(SKCanvas canvas, string outline)
    {
        using var path = SKPath.ParseSvgPathData(outline);
        using var paint = new SKPaint { IsAntialias = true, Color = new SKColor(225, 205, 190) };
        canvas.DrawPath(path, paint);
    }

    private static string Outline(ParticleShape shape) => shape switch
    {
        ParticleShape.Coin => "M-17,0 A17,21 0 1 0 17,0 A17,21 0 1 0 -17,0 Z",
        ParticleShape.Heart => "M0,20 C-34,-2 -20,-26 0,-10 C20,-26 34,-2 0,20 Z",
        ParticleShape.Sparkle => "M0,-24 Q4,-4 24,0 Q4,4 0,24 Q-4,4 -24,0 Q-4,-4 0,-24 Z",
        ParticleShape.Star => "M0,-22 L6.5,-8 L21,-6.8 L10,3 L13,18 L0,10 L-13,18 L-10,3 L-21,-6.8 L-6.5,-8 Z",
        ParticleShape.Note => "M-12,14 A8,6 0 1 0 4,14 L4,-12 L16,-6 L16,-14 L0,-22 L0,9 A8,6 0 0 0 -12,14 Z",
        ParticleShape.Leaf => "M-20,14 Q-18,-16 20,-18 Q18,16 -14,14 Z",
        ParticleShape.Petal => "M0,20 Q-22,4 -8,-18 L0,-12 L8,-18 Q22,4 0,20 Z",
        ParticleShape.Drop => "M0,-22 Q16,2 14,9 A14,12 0 0 1 -14,9 Q-16,2 0,-22 Z",
        _ => "M-18,0 A18,18 0 1 0 18,0 A18,18 0 1 0 -18,0 Z",
    };
}
