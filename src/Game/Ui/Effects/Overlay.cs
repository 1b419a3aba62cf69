namespace LadleLane.Game;

/// <summary>The canvas over all screens for what nobody presses: goods on their way, sparks under the finger.</summary>
public static class Overlay
{
    private static Canvas? canvas;

    public static Canvas Canvas =>
        canvas.IsNotNull() ? canvas : canvas = Scenes.Persistent.Add(new Canvas("Overlay", order: 350) { Touchable = false });

    /// <summary>Where something appears on the design canvas: widgets lie there already, the street is seen through its camera.</summary>
    public static Vector2 PlaceOf(SceneObject thing)
    {
        if (thing is not Widget widget) return OrthoCamera.Main?.WorldToScreen(thing.Position) ?? Vector2.Zero;
        var area = widget.RectInCanvas;
        return new Vector2(area.MidX, area.MidY);
    }

    public static void Put(Widget widget, Vector2 place)
    {
        widget.Anchor = Anchor.TopLeft.WithPivot(0.5f, 0.5f);
        widget.SetParent(Canvas, keepWorld: false);
        widget.Position = new Vector3(place, 0);
    }

    [FreshStart]
    public static void Reset() => canvas = null;
}
