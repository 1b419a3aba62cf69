namespace LadleLane.Game;

/// <summary>What lies behind everything while its scene is shown.</summary>
public sealed class Sky : Behaviour
{
    private uint before;

    public string Colour { get; set; } = "sky";

    protected override void OnEnabled()
    {
        before = Stage.Background;
        Stage.Background = Palette.Of(Colour);
    }

    protected override void OnDisabled() => Stage.Background = before;
}
