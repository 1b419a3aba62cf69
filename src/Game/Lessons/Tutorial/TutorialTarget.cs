using SkiaSharp;

namespace LadleLane.Game;

/// <summary>What a step points at: a widget, or a thing on the street.</summary>
public sealed class TutorialTarget(SceneObject thing)
{
    private const float Margin = 12, UsualRadius = 44, StreetRadius = 110;

    private Silhouette? silhouette;

    public SceneObject Thing => thing;

    public Button? Button => thing as Button ?? Above<Button>() ?? thing.Below().OfType<Button>().FirstOrDefault();

    /// <summary>Around it, on the design canvas.</summary>
    public SKRect Area =>
        thing is Widget widget ? SKRect.Inflate(AtRest(widget), Margin, Margin) : (silhouette ??= new Silhouette(thing)).Area;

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
