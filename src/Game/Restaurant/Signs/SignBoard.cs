namespace LadleLane.Game;

/// <summary>
/// Holds all signs of the street, under every screen. It places them just before they are painted, when cats and camera
/// have moved: so they never trail behind, and cost nothing while nobody looks.
/// </summary>
internal sealed class SignBoard() : Canvas(BoardName, order: -11)
{
    private const string BoardName = "Street Signs";

    public List<WorldSign> Shown { get; } = [];

    public static SignBoard Find() =>
        Scenes.Persistent.Find(BoardName) as SignBoard ?? Scenes.Persistent.Add(new SignBoard { Touchable = false });

    protected override void Refresh()
    {
        Alpha = OrthoCamera.Main is null ? 0 : 1;
        if (OrthoCamera.Main is not { } camera) return;
        foreach (var sign in Shown) sign.Follow(camera);
    }
}
