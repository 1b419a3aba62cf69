using Silk.NET.OpenGL;

namespace LadleLane.Desktop;

/// <summary>One picture of still things in one scale, larger than the window, with a list of the patches that must be painted.</summary>
internal sealed class BackdropLayer(GL gl)
{
    public const int Tile = 512;

    private readonly List<PixelArea> dirty = [];
    private Surface? picture;

    public Sight Sight { get; private set; }

    public PixelArea Area { get; private set; }

    public void Begin(in Sight sight, PixelArea view)
    {
        Sight = sight;
        Area = PixelArea.Between(
            view.Left - view.Width / 6, view.Bottom - view.Height / 10, view.Right + view.Width / 6, view.Top + view.Height / 10);
        Surface.Fit(gl, ref picture, Area.Width, Area.Height);
        dirty.Clear();
        Invalidate(Area);
    }

    /// <summary>Begins elsewhere in the same scale and keeps what another layer has already.</summary>
    public void Begin(BackdropLayer old, PixelArea view)
    {
        Begin(old.Sight, view);
        var kept = Area.Cut(old.Area);
        if (kept.IsEmpty) return;
        old.picture!.CopyTo(picture!, old.Inside(kept), Inside(kept));
        dirty.Clear();
        foreach (var place in old.dirty) Invalidate(place);
        Invalidate(PixelArea.Between(Area.Left, Area.Bottom, kept.Left, Area.Top));
        Invalidate(PixelArea.Between(kept.Right, Area.Bottom, Area.Right, Area.Top));
        Invalidate(PixelArea.Between(kept.Left, Area.Bottom, kept.Right, kept.Bottom));
        Invalidate(PixelArea.Between(kept.Left, kept.Top, kept.Right, Area.Top));
    }

    public void Release()
    {
        picture?.Dispose();
        picture = null;
        SystemMemory.GiveBack();
    }

    /// <summary>Notes a place in pieces that can be painted in one go.</summary>
    public void Invalidate(PixelArea place)
    {
        place = place.Cut(Area);
        for (var bottom = place.Bottom; bottom < place.Top; bottom += Tile)
            for (var left = place.Left; left < place.Right; left += Tile)
                Note(PixelArea.Between(left, bottom, Math.Min(left + Tile, place.Right), Math.Min(bottom + Tile, place.Top)));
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

    public void Paint(Surface patch, PixelArea place) =>
        patch.CopyTo(picture!, new PixelArea(0, 0, place.Width, place.Height), Inside(place));

    public void CopyTo(Surface frame, PixelArea part) =>
        picture!.CopyTo(frame, Inside(part), new PixelArea(0, 0, frame.Width, frame.Height));

    /// <summary>A view of another scale in the pixels of this one.</summary>
    public PixelArea Part(in Sight now, PixelArea view)
    {
        var stretch = Sight.PixelsPerUnit / now.PixelsPerUnit;
        int At(int pixel) => (int)MathF.Round(pixel * stretch);
        return now == Sight ? view : PixelArea.Between(At(view.Left), At(view.Bottom), At(view.Right), At(view.Top));
    }

    private PixelArea Inside(PixelArea part) => part with { Left = part.Left - Area.Left, Bottom = part.Bottom - Area.Bottom };

    private void Note(PixelArea place)
    {
        foreach (var known in dirty)
            if (known.Holds(place)) return;
        dirty.Add(place);
    }
}
