namespace LadleLane.Game;

/// <summary>What lies behind everything while its scene is shown. Scenes come and go in any order, and the newest one holds.</summary>
public sealed class Sky : Behaviour
{
    private static readonly List<Sky> shown = [];

    public string Colour { get; set; } = "sky";

    [FreshStart]
    public static void Reset() => shown.Clear();

    protected override void OnEnabled()
    {
        shown.Add(this);
        Paint();
    }

    protected override void OnDisabled()
    {
        shown.Remove(this);
        Paint();
    }

    private static void Paint() => Stage.Background = shown is [.., var newest] ? Palette.Of(newest.Colour) : Stage.PlainBackground;
}
