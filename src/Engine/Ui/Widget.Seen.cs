using SkiaSharp;

namespace LadleLane.Engine;

/// <summary>What was on the screen last time, so that only changes are painted.</summary>
public partial class Widget
{
    private int looks = 1, seenLooks;
    private bool isFrozen;
    private Matrix3x2 seenPlace;

    /// <summary>Pixels that it covered when last painted, children apart.</summary>
    internal SKRect Seen { get; private set; }

    /// <summary>The same with all that it holds.</summary>
    internal SKRect SeenWithChildren { get; private set; }

    /// <summary>From the widget's own coordinates to pixels.</summary>
    internal Matrix3x2 ToPixels { get; private set; }

    /// <summary>Must be called when the widget would paint something else than before.</summary>
    public void Repaint() => looks++;

    private void RepaintBelow()
    {
        Repaint();
        for (var i = 0; i < Children.Count; i++)
            if (Children[i] is Widget child) child.RepaintBelow();
    }

    /// <summary>
    /// While it is on, the widget and all below it are moved, scaled and faded as one picture: cheap and smooth,
    /// but nothing inside changes. For popups that arrive and leave.
    /// </summary>
    public bool IsFrozen
    {
        get => isFrozen;
        set
        {
            if (isFrozen == value) return;
            isFrozen = value;
            Screens.Damage(SeenWithChildren);
            foreach (var child in EachChild)
                if (child is Widget widget) widget.LeaveScreen();
            Thaw();
        }
    }

    internal FrozenWidget? Frozen { get; private set; }

    /// <summary>Notes what is new about this widget and those below, and reports the pixels that need paint.</summary>
    internal void Survey(in Matrix3x2 above, SKRect clip)
    {
        try
        {
            if (isFrozen && Frozen is null) Frozen = new FrozenWidget(this);
            Note(LocalPlace() * above, clip);
        }
        catch (Exception failed)
        {
            LeaveOut(failed).Forget();
        }
    }

    internal void Note(in Matrix3x2 toPixels, SKRect clip)
    {
        Refresh();
        ToPixels = toPixels;
        var area = SKRect.Intersect(Map(Frozen?.Area ?? PaintArea), clip);
        if (seenLooks != looks || seenPlace != ToPixels || area != Seen)
        {
            Screens.Damage(Seen);
            Screens.Damage(area);
            seenLooks = looks;
            seenPlace = ToPixels;
            Seen = area;
        }
        SeenWithChildren = Seen;
        if (Frozen is null) SurveyChildren(masks ? SKRect.Intersect(clip, Map(Rect)) : clip);
    }

    private void SurveyChildren(SKRect clip)
    {
        for (var i = 0; i < Children.Count; i++)
        {
            if (Children[i] is not Widget { ActiveSelf: true } child) continue;
            child.Survey(ToPixels, clip);
            SeenWithChildren = Around(SeenWithChildren, child.SeenWithChildren);
        }
    }

    private static SKRect Around(SKRect one, SKRect other) => one.IsEmpty ? other : other.IsEmpty ? one : SKRect.Union(one, other);

    /// <summary>Everything that it and those below may paint, in its own coordinates.</summary>
    internal SKRect Extent()
    {
        var all = PaintArea;
        foreach (var thing in EachChild)
        {
            if (thing is not Widget { ActiveSelf: true } child) continue;
            var area = Map(child.Extent(), child.LocalPlace());
            if (masks) area = SKRect.Intersect(area, Rect);
            all = Around(all, area);
        }
        return all;
    }

    private void Thaw()
    {
        Frozen?.Dispose();
        Frozen = null;
        Repaint();
    }

    private SKRect Map(SKRect local) => Map(local, ToPixels);

    private static SKRect Map(SKRect local, in Matrix3x2 m) =>
        local.IsEmpty ? SKRect.Empty : new SKMatrix(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1).MapRect(local);

    private Matrix3x2 LocalPlace()
    {
        var turn = LocalRotation;
        var place = new Vector2(LocalPosition.X, LocalPosition.Y);
        if (turn.IsIdentity) return new Matrix3x2(LocalScale.X, 0, 0, LocalScale.Y, place.X, place.Y);
        return Matrix3x2.CreateScale(LocalScale.X, LocalScale.Y)
            * Matrix3x2.CreateRotation(2 * MathF.Atan2(turn.Z, turn.W)) * Matrix3x2.CreateTranslation(place);
    }

    private void LeaveScreen()
    {
        Screens.Damage(Seen);
        Seen = SeenWithChildren = SKRect.Empty;
        seenLooks = 0;
        if (Frozen is not null) Thaw();
    }
}
