using SkiaSharp;

namespace LadleLane.Game;

/// <summary>Lets a picture fill a frame of another shape, cut evenly at two sides.</summary>
public class CameraController : Behaviour
{
    /// <summary>Set by scenes, but the picture is cut at the start in any case.</summary>
    public bool m_adjustOnStart = true;

    public Picture? m_image;

    /// <summary>Width by height, of the picture and of its frame.</summary>
    public float m_aspectRatio = 1, m_rectAspectRatio = 1;

    private Sprite? whole;

    /// <summary>What is seen of the picture; 1 is its whole width or height.</summary>
    public SKRect Shown { get; private set; } = new(0, 0, 1, 1);

    public void CalculateImageAspectRatio()
    {
        if (m_image is not null) m_rectAspectRatio = m_image.ActualSize.X / m_image.ActualSize.Y;
    }

    public void CalculateTextureAspectRatio()
    {
        if ((whole ?? m_image?.Sprite) is { } sprite) m_aspectRatio = sprite.Size.X / sprite.Size.Y;
    }

    public void AdjustAspect() => SetAspectFitToImage(m_image, m_aspectRatio < m_rectAspectRatio, m_rectAspectRatio);

    public virtual void SetAspectFitToImage(Picture? image, bool yOverflow, float displayRatio)
    {
        whole ??= image?.Sprite;
        if (image is null || whole is null) return;
        var (width, height) = yOverflow ? (1, m_aspectRatio / displayRatio) : (displayRatio / m_aspectRatio, 1f);
        Shown = SKRect.Create((1 - width) / 2, (1 - height) / 2, width, height);
        image.Sprite = Cut(whole, Shown);
    }

    protected virtual void SetupImage() { }

    protected override void Start()
    {
        SetupImage();
        AdjustAspect();
    }

    private static Sprite Cut(Sprite sprite, SKRect part) =>
        new(sprite.Name, sprite.Size * new Vector2(part.Width, part.Height), false, (canvas, area) =>
        {
            var image = sprite.At((int)(area.Width / part.Width), (int)(area.Height / part.Height));
            canvas.DrawImage(image, -part.Left * image.Width, -part.Top * image.Height, SKSamplingOptions.Default);
        });
}
