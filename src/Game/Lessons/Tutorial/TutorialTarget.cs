using SkiaSharp;

namespace LadleLane.Game;

/// <summary>What a step points at: a widget, or a thing on the street.</summary>
public sealed class TutorialTarget(SceneObject thing)
{
    private const float Margin = 12, StreetMargin = 20, SmallestSide = 150, UsualRadius = 44, StreetRadius = 110;

    private readonly (SceneObject Owner, Vector3[] Corners)[] parts = thing is Widget ? [] : [.. PartsOf(thing)];

    public SceneObject Thing => thing;

    public Button? Button => thing as Button ?? Above<Button>() ?? thing.Below().OfType<Button>().FirstOrDefault();

    /// <summary>Around it, on the design canvas.</summary>
    public SKRect Area => thing is Widget widget ? SKRect.Inflate(AtRest(widget), Margin, Margin) : OnScreen();

    /// <summary>The hole has the outline of what it shows.</summary>
    public float Radius => thing is not Widget ? StreetRadius
        : (thing.Below().Prepend(thing).OfType<Panel>().FirstOrDefault()?.Look.Radius ?? UsualRadius) is var own && own < UsualRadius
            ? own + Margin : UsualRadius + Margin;

    /// <summary>One that can be seen comes before one that can't.</summary>
    public static TutorialTarget? Find(string path) =>
        Scenes.All<TutorialObjectPath>().Where(marker => marker.path == path).MaxBy(marker => marker.Object.IsActive) is { } found
            ? new TutorialTarget(found.Object) : null;

    /// <summary>Whether a press there gets to it, given the widget that lies on top at that point.</summary>
    public bool IsHit(Vector2 point, Widget? top)
    {
        if (thing is not Widget) return top is null && Holds(thing, Picking.At(point)?.Object);
        return top is { IsUsable: true } && Holds(Button ?? thing, top);
    }

    /// <summary>Opens the drawer or scrolls the list that it lies in; the list stays there until the tutorial is over.</summary>
    public void Uncover()
    {
        // An open drawer covers all that isn't in it.
        MainCanvasController.Instance?.Drawer.SetOpen(Above<HudSlot>() is not null && Above<HudDrawer>() is not null);
        if (Above<ScrollArea>() is not { } list) return;
        var area = ((Widget)thing).RectInCanvas;
        var window = list.RectInCanvas;
        var way = list.Sideways ? area.MidX - window.MidX : window.Contains(area) ? 0 : area.MidY - window.MidY;
        list.Place = Math.Clamp(list.Place + way, 0, list.End);
        list.AddOrGetComponent<TutorialScrollBlocker>().Freeze().Forget();
    }

    private static bool Holds(SceneObject whole, SceneObject? part) => part is not null && (part == whole || Holds(whole, part.Parent));

    /// <summary>A button sinks under the finger; its hole doesn't.</summary>
    private static SKRect AtRest(Widget widget)
    {
        var area = widget.RectInCanvas;
        var grown = widget.LocalScale.X is > 0.5f and < 1 ? (1 / widget.LocalScale.X - 1) / 2 : 0;
        return SKRect.Inflate(area, area.Width * grown, area.Height * grown);
    }

    private T? Above<T>() where T : SceneObject
    {
        for (var above = thing.Parent; above is not null; above = above.Parent)
            if (above is T found) return found;
        return null;
    }

    /// <summary>What can be tapped and what is seen of it: a station has a sign on its roof.</summary>
    private static IEnumerable<(SceneObject, Vector3[])> PartsOf(SceneObject thing)
    {
        if (thing.GetAll<BoxCollider>().FirstOrDefault(box => box.IsRunning) is { } reach)
            yield return (reach.Object, CornersOf(reach.Center - reach.Size / 2, reach.Center + reach.Size / 2));
        foreach (var view in thing.GetAll<ModelView>())
            if (view is { IsRunning: true, Model.Vertices: { Length: > 0 } vertices })
                yield return (view.Object, CornersOf(
                    vertices.Aggregate(vertices[0].Position, (low, vertex) => Vector3.Min(low, vertex.Position)),
                    vertices.Aggregate(vertices[0].Position, (high, vertex) => Vector3.Max(high, vertex.Position))));
    }

    private static Vector3[] CornersOf(Vector3 low, Vector3 high) =>
    [
        low, new(high.X, low.Y, low.Z), new(low.X, high.Y, low.Z), new(low.X, low.Y, high.Z),
        high, new(low.X, high.Y, high.Z), new(high.X, low.Y, high.Z), new(high.X, high.Y, low.Z),
    ];

    private SKRect OnScreen()
    {
        if (OrthoCamera.Main is not { } camera) return SKRect.Empty;
        var middle = camera.WorldToScreen(thing.ToWorld(Vector3.UnitY / 2));
        var (low, high) = parts is [] ? (middle, middle) : (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var (owner, corners) in parts)
            foreach (var corner in corners)
            {
                var point = camera.WorldToScreen(owner.ToWorld(corner));
                (low, high) = (Vector2.Min(low, point), Vector2.Max(high, point));
            }
        var spare = Vector2.Max(new Vector2(StreetMargin), (new Vector2(SmallestSide) - (high - low)) / 2);
        return new SKRect(low.X - spare.X, low.Y - spare.Y, high.X + spare.X, high.Y + spare.Y);
    }
}

/// <summary>Keeps a list from scrolling its target out of the hole.</summary>
public sealed class TutorialScrollBlocker : Behaviour
{
    public async Task Freeze()
    {
        if (Object is not ScrollArea { CanScroll: true } list) return;
        list.CanScroll = false;
        await Wait.Until(() => !TutorialProcessor.IsPlaying, Alive);
        list.CanScroll = true;
    }
}
