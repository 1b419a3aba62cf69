namespace LadleLane.Game;

/// <summary>The canvas over all screens for what nobody presses: goods on their way, sparks under the finger.</summary>
public static class Overlay
{
    private static Canvas? canvas;

    public static Canvas Canvas => canvas.IsNotNull() ? canvas : canvas = Scenes.Persistent.Add(new Canvas("Overlay", order: 350) { Touchable = false });

    public static void Reset() => canvas = null;
}
