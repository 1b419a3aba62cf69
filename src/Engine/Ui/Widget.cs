using SkiaSharp;

namespace LadleLane.Engine;

/// <summary>A part of a screen: a rectangle on a <see cref="Canvas"/> that may paint something and hold other widgets.</summary>
public partial class Widget(string name = "") : SceneObject(name)
{
    private float alpha = 1;
    private bool masks, grey;
    private float maskRadius;

    /// <summary>How solid it is, with everything below it.</summary>
    public float Alpha { get => alpha; set => SetBelow(ref alpha, Math.Clamp(value, 0, 1)); }

    /// <summary>Without colour, with everything below it: for what can't be used now.</summary>
    public bool Grey { get => grey; set => SetBelow(ref grey, value); }

    /// <summary>Cuts off what its children paint outside of it.</summary>
    public bool Masks { get => masks; set => SetBelow(ref masks, value); }

    public float MaskRadius { get => maskRadius; set => SetBelow(ref maskRadius, value); }

    /// <summary>Off: it and everything below it can be seen but not used.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>Off: presses go through it and everything below it.</summary>
    public bool Touchable { get; set; } = true;

    /// <summary>Keeps presses from what lies behind. Containers let them through, panels and buttons don't.</summary>
    public bool BlocksPresses { get; set; }

    public Canvas? Canvas
    {
        get
        {
            for (SceneObject? above = this; above is not null; above = above.Parent)
                if (above is Canvas canvas) return canvas;
            return null;
        }
    }

    /// <summary>What the widget says, for scripts and state files.</summary>
    public virtual string? Says => null;

    /// <summary>Usable, with everything above it.</summary>
    public bool IsUsable
    {
        get
        {
            for (SceneObject? above = this; above is not null; above = above.Parent)
                if (above is Widget { Interactable: false }) return false;
            return IsActive;
        }
    }

    /// <summary>Whether a press at this point (in its own coordinates, measured from the pivot) meets it.</summary>
    public virtual bool Covers(Vector2 local) =>
        local.X >= Rect.Left && local.X < Rect.Right && local.Y >= Rect.Top && local.Y < Rect.Bottom;

    /// <summary>Paints the widget itself in its own coordinates; its children follow on top.</summary>
    protected internal virtual void Paint(SKCanvas canvas, float opacity) { }

    /// <summary>What <see cref="Paint"/> may touch; empty when it paints nothing.</summary>
    protected internal virtual SKRect PaintArea => SKRect.Empty;

    /// <summary>It paints shapes over each other, and the lower ones must not shine through while it fades.</summary>
    protected internal virtual bool HasLayers => false;

    /// <summary>Called each frame before painting, for widgets that show something which changes by itself.</summary>
    protected internal virtual void Refresh() { }

    protected override void OnActiveChanged()
    {
        if (!IsActive) LeaveScreen();
        LayoutChanged();
    }

    /// <summary>Where it goes to may be frozen or covered, and then nobody else would wipe its old place.</summary>
    protected override void OnReordered()
    {
        Screens.Damage(SeenWithChildren);
        RepaintBelow();
        LayoutChanged();
    }

    /// <summary>For properties that change the picture but no sizes.</summary>
    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Repaint();
    }

    /// <summary>For properties that change how everything below looks.</summary>
    protected void SetBelow<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        RepaintBelow();
    }

    /// <summary>For properties that may change sizes and places.</summary>
    protected void SetLayout<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Repaint();
        LayoutChanged();
    }
}
