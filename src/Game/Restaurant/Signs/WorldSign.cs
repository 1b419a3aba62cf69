namespace LadleLane.Game;

/// <summary>
/// A small flat sign where its object hangs: a bubble, a disc, a price. It is painted over the street, so that nothing hides it
/// and its edges are smooth, and it grows and shrinks with the street.
/// </summary>
public abstract class WorldSign : Behaviour
{
    /// <summary>Signs are measured for this camera size, half of the one that the game rests at: they stay sharp from near.</summary>
    private const float MeasuredFor = 4.5f;
    private const float PopTime = 0.25f;

    private SignBoard? board;
    private Widget? sign;
    private double shownSince;

    internal void Follow(OrthoCamera camera)
    {
        var popped = (float)Math.Min(1, (Clocks.Unscaled - shownSince) / PopTime);
        var size = MeasuredFor / camera.Size * float.Lerp(0.2f, 1, Ease.OutBack(popped));
        sign!.Position = new Vector3(camera.WorldToScreen(Object.Position), 0);
        sign.LocalScale = new Vector3(size, size, 1);
        OnPlaced(sign, camera);
    }

    protected virtual void OnPlaced(Widget shown, OrthoCamera camera)
    {
    }

    /// <summary>What is shown. Its pivot is put where the object appears.</summary>
    protected abstract Widget Make();

    protected override void OnEnabled()
    {
        board ??= SignBoard.Find();
        sign ??= board.Add(Make());
        sign.SetSiblingIndex(int.MaxValue);
        sign.SetActive(true);
        board.Shown.Add(this);
        shownSince = Clocks.Unscaled;
    }

    protected override void OnDisabled()
    {
        board?.Shown.Remove(this);
        sign?.SetActive(false);
    }

    protected override void OnDestroyed() => sign?.Destroy();

    /// <summary>For a sign that is held by this point of itself, as shares of its size.</summary>
    protected static Anchor HeldAt(float x, float y) => Anchor.TopLeft.WithPivot(x, y);
}
