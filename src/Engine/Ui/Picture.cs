using SkiaSharp;

namespace LadleLane.Engine;

/// <summary>How much of a picture is shown: all, a share from one side, or a slice like a clock's.</summary>
public enum Filling { Whole, FromLeft, FromRight, FromBottom, FromTop, Clock }

/// <summary>Shows a sprite as large as fits into the widget.</summary>
public partial class Picture : Widget
{
    private Sprite? sprite;
    private Filling filling;
    private float amount = 1;
    private SKColor tint = SKColors.White;
    private SKColorFilter? tinting;

    public Picture(string name = "", string? sprite = null) : base(name)
    {
        if (sprite is not null) Address = sprite;
    }

    public Sprite? Sprite
    {
        get => sprite;
        set
        {
            if (sprite == value) return;
            Set(ref sprite, value);
            if (OwnWidth || OwnHeight) LayoutChanged();
        }
    }

    /// <summary>Shows what is found under that name.</summary>
    public string Address { get => sprite?.Name ?? ""; set => Sprite = value == "" ? null : Sprite.Find(value); }

    public Filling Filling { get => filling; set => Set(ref filling, value); }

    /// <summary>The share that is filled, 0 to 1.</summary>
    public float Amount { get => amount; set => Set(ref amount, Math.Clamp(value, 0, 1)); }

    /// <summary>Every colour is multiplied by it; white changes nothing.</summary>
    public SKColor Tint
    {
        get => tint;
        set
        {
            if (tint == value) return;
            tinting = value.WithAlpha(255) == SKColors.White
                ? null
                : SKColorFilter.CreateBlendMode(value.WithAlpha(255), SKBlendMode.Modulate);
            Set(ref tint, value);
        }
    }

    /// <summary>A picture without a size is as large as its sprite.</summary>
    protected internal override bool OwnWidth => base.OwnWidth || (Size.X == 0 && Anchor.From.X == Anchor.To.X);

    protected internal override bool OwnHeight => base.OwnHeight || (Size.Y == 0 && Anchor.From.Y == Anchor.To.Y);

    protected override Vector2 Measure(float width) => sprite?.Size ?? Vector2.Zero;
}
