using Silk.NET.OpenGL;

namespace LadleLane.Desktop;

/// <summary>
/// One picture of still things in one scale, larger than the window, with a list of the patches that must be painted.
/// It wraps round: when the camera moves on, what comes into view takes the place of what has left on the other side.
/// </summary>
internal sealed class BackdropLayer(GL gl)
{
    public const int Tile = 512;

    private readonly List<PixelArea> dirty = [];
    private Surface? picture;

    /// <summary>A pixel of the endless plane that lies in the picture's corner, from which it repeats.</summary>
    private int left, bottom;

    public Sight Sight { get; private set; }

    public PixelArea Area { get; private set; }

    public void Begin(in Sight sight, PixelArea view)
    {
        Sight = sight;
        Area = Around(view);
        (left, bottom) = (Area.Left, Area.Bottom);
        Surface.Fit(gl, ref picture, Area.Width, Area.Height);
        dirty.Clear();
        Invalidate(Area);
    }

    /// <summary>Keeps what can still be used and leaves only new strips to be painted.</summary>
    public void Follow(PixelArea view)
    {
        var next = Around(view);
        var kept = next.Cut(Area);
        if (kept.IsEmpty || next.Width != Area.Width || next.Height != Area.Height) Begin(Sight, view);
        else Shift(next, kept);
    }

    public void Release() => Surface.Release(ref picture);

    /// <summary>Notes a place in pieces that can be painted in one go.</summary>
    public void Invalidate(PixelArea place)
    {
        place = place.Cut(Area);
        for (var y = place.Bottom; y < place.Top; y += Tile)
            for (var x = place.Left; x < place.Right; x += Tile)
                Note(new PixelArea(x, y, Tile, Tile).Cut(place));
    }

    /// <summary>The next patch to paint, those that are seen first; none when all is well.</summary>
    public PixelArea? TakeDirty(PixelArea seen, bool onlySeen)
    {
        var index = dirty.Count - 1;
        while (index >= 0 && !dirty[index].Touches(seen)) index--;
        if (index < 0 && !onlySeen) index = dirty.Count - 1;
        if (index < 0) return null;
        var place = dirty[index];
        dirty.RemoveAt(index);
        return place;
    }

    public void Paint(Surface patch, PixelArea place)
    {
        foreach (var repeat in Repeats(stackalloc PixelArea[4]))
            if (place.Cut(repeat) is { IsEmpty: false } piece) patch.CopyTo(picture!, piece.Within(place), piece.Within(repeat));
    }

    public void CopyTo(Surface frame, PixelArea part)
    {
        var stretch = new Vector2((float)frame.Width / part.Width, (float)frame.Height / part.Height);
        foreach (var repeat in Repeats(stackalloc PixelArea[4]))
            if (part.Cut(repeat) is { IsEmpty: false } piece)
                picture!.CopyTo(frame, piece.Within(repeat), piece.Within(part).Scaled(stretch));
    }

    /// <summary>A view of another scale in the pixels of this one.</summary>
    public PixelArea Part(in Sight now, PixelArea view) => now == Sight ? view : view.Scaled(new(Sight.PixelsPerUnit / now.PixelsPerUnit));

    private static PixelArea Around(PixelArea view) => PixelArea.Between(
        view.Left - view.Width / 6, view.Bottom - view.Height / 10, view.Right + view.Width / 6, view.Top + view.Height / 10);

    private void Shift(PixelArea next, PixelArea kept)
    {
        Area = next;
        left += (int)Math.Floor((double)(Area.Left - left) / Area.Width) * Area.Width;
        bottom += (int)Math.Floor((double)(Area.Bottom - bottom) / Area.Height) * Area.Height;
        for (var i = 0; i < dirty.Count; i++) dirty[i] = dirty[i].Cut(Area);
        dirty.RemoveAll(static place => place.IsEmpty);
        Invalidate(PixelArea.Between(Area.Left, Area.Bottom, kept.Left, Area.Top));
        Invalidate(PixelArea.Between(kept.Right, Area.Bottom, Area.Right, Area.Top));
        Invalidate(PixelArea.Between(kept.Left, Area.Bottom, kept.Right, kept.Bottom));
        Invalidate(PixelArea.Between(kept.Left, kept.Top, kept.Right, Area.Top));
    }

    /// <summary>The four repeats of the picture that <see cref="Area"/> can reach into.</summary>
    private Span<PixelArea> Repeats(Span<PixelArea> four)
    {
        for (var i = 0; i < four.Length; i++)
            four[i] = Area with { Left = left + i % 2 * Area.Width, Bottom = bottom + i / 2 * Area.Height };
        return four;
    }

    private void Note(PixelArea place)
    {
        foreach (var known in dirty)
            if (known.Holds(place)) return;
        dirty.Add(place);
    }
}
