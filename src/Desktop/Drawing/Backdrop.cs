using Silk.NET.OpenGL;

namespace LadleLane.Desktop;

/// <summary>
/// Everything that stands still, painted once with its depth into a picture larger than the window. A move of the
/// camera only shifts it; what changes spoils a patch, and only patches are painted anew.
/// </summary>
internal sealed class Backdrop(GL gl, ModelBatch batch)
{
    private const int Tile = 512;
    private const int Samples = 4;

    /// <summary>How much the zoom may stretch the picture before it is painted anew on the way.</summary>
    private const float LargestStretch = 1.25f;

    private readonly Surface patch = new(gl, Tile, Tile, Samples);
    private readonly List<PixelArea> spoiled = [];
    private readonly List<StillThing> things = [];
    private Surface? picture, spare;
    private Sight sight, wanted;
    private PixelArea area;

    public void Add(StillThing thing)
    {
        thing.Painted = thing.WholeArea(sight);
        things.Add(thing);
        Spoil(thing.Painted.Value);
    }

    public void Remove(StillThing thing)
    {
        if (thing.Painted is { } place) Spoil(place);
        thing.Painted = null;
        things.Remove(thing);
    }

    /// <summary>Takes out what has left the stage since the last frame.</summary>
    public void RemoveGone(long frame)
    {
        for (var i = things.Count - 1; i >= 0; i--)
            if (things[i].LastFrame != frame) Remove(things[i]);
    }

    /// <summary>Puts what the camera sees of it into a frame, colours and depth.</summary>
    public void Show(in Sight now, PixelArea view, Surface frame, float line)
    {
        var zooming = now != wanted;
        wanted = now;
        if (picture is null || !CanStretch(now, view) || now != sight && !zooming) Restart(now, view);
        var part = Part(now, view);
        if (!area.Holds(part)) Follow(view);
        Mend(part, line);
        picture!.CopyTo(frame, Inside(part), new PixelArea(0, 0, view.Width, view.Height));
    }

    private PixelArea Inside(PixelArea part) => part with { Left = part.Left - area.Left, Bottom = part.Bottom - area.Bottom };

    /// <summary>The same view in the pixels of the picture, which lag behind while the player zooms.</summary>
    private PixelArea Part(in Sight now, PixelArea view)
    {
        if (now == sight) return view;
        var stretch = sight.PixelsPerUnit / now.PixelsPerUnit;
        int At(int pixel) => (int)MathF.Round(pixel * stretch);
        return PixelArea.Between(At(view.Left), At(view.Bottom), At(view.Right), At(view.Top));
    }

    private bool CanStretch(in Sight now, PixelArea view)
    {
        if (now == sight) return true;
        var stretch = now.PixelsPerUnit / sight.PixelsPerUnit;
        return now with { PixelsPerUnit = sight.PixelsPerUnit } == sight
            && stretch is < LargestStretch and > 1 / LargestStretch && area.Holds(Part(now, view));
    }

    private void Restart(in Sight now, PixelArea view)
    {
        sight = now;
        area = Around(view);
        Surface.Fit(gl, ref picture, area.Width, area.Height);
        spoiled.Clear();
        Spoil(area);
        foreach (var thing in things) thing.Painted = thing.WholeArea(sight);
    }

    /// <summary>Keeps what can still be used and paints only the new strips.</summary>
    private void Follow(PixelArea view)
    {
        var next = Around(view);
        var kept = next.Cut(area);
        Surface.Fit(gl, ref spare, next.Width, next.Height);
        if (kept.IsEmpty)
        {
            spoiled.Clear();
            Spoil(next, next);
        }
        else
        {
            picture!.CopyTo(spare!, Inside(kept), kept with { Left = kept.Left - next.Left, Bottom = kept.Bottom - next.Bottom });
            Spoil(PixelArea.Between(next.Left, next.Bottom, kept.Left, next.Top), next);
            Spoil(PixelArea.Between(kept.Right, next.Bottom, next.Right, next.Top), next);
            Spoil(PixelArea.Between(kept.Left, next.Bottom, kept.Right, kept.Bottom), next);
            Spoil(PixelArea.Between(kept.Left, kept.Top, kept.Right, next.Top), next);
        }
        (picture, spare, area) = (spare, picture, next);
    }

    private static PixelArea Around(PixelArea view) =>
        PixelArea.Between(view.Left - view.Width / 4, view.Bottom - view.Height / 8, view.Right + view.Width / 4, view.Top + view.Height / 8);

    private void Spoil(PixelArea place) => Spoil(place, area);

    /// <summary>Notes it in pieces that can be painted in one go.</summary>
    private void Spoil(PixelArea place, PixelArea within)
    {
        place = place.Cut(within);
        for (var bottom = place.Bottom; bottom < place.Top; bottom += Tile)
            for (var left = place.Left; left < place.Right; left += Tile)
                Note(PixelArea.Between(left, bottom, Math.Min(left + Tile, place.Right), Math.Min(bottom + Tile, place.Top)));
    }

    private void Note(PixelArea place)
    {
        foreach (var known in spoiled)
            if (known.Holds(place)) return;
        spoiled.Add(place);
    }

    /// <summary>What is seen is painted now, the margin one piece a frame.</summary>
    private void Mend(PixelArea seen, float line)
    {
        var later = true;
        for (var i = spoiled.Count - 1; i >= 0; i--)
        {
            if (!spoiled[i].Touches(seen))
            {
                if (!later) continue;
                later = false;
            }
            Paint(spoiled[i].Cut(area), line);
            spoiled.RemoveAt(i);
        }
    }

    private void Paint(PixelArea place, float line)
    {
        if (place.IsEmpty) return;
        patch.Bind();
        gl.Clear(ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit);
        foreach (var thing in things)
            if (thing.Painted!.Value.Touches(place)) batch.Add(thing.View);
        batch.Draw(sight, place with { Width = Tile, Height = Tile }, line, castShadows: true);
        patch.CopyTo(picture!, new PixelArea(0, 0, place.Width, place.Height), Inside(place));
    }
}
