namespace LadleLane.Game;

/// <summary>Turns the wardrobe's cat round and round, until the player stops it with the button that this sits on.</summary>
public sealed class BelongingsAutoRotatePreviewCat(PreviewCat previewCat, Picture sign) : Behaviour
{
    private const float DegreesASecond = 90;

    private float angle;

    /// <summary>What the button would do: true while the cat turns.</summary>
    public bool stop { get; private set; }

    public void Toggle()
    {
        SetTurning(!stop);
        ScreenSound.Switch(stop);
    }

    protected override void OnEnabled() => SetTurning(true);

    protected override void Update()
    {
        if (stop) previewCat.Object.Turn = angle = (angle + DegreesASecond * Clocks.UnscaledDelta) % 360;
    }

    private void SetTurning(bool turns)
    {
        stop = turns;
        sign.Address = turns ? "pause" : "refresh";
        if (turns) previewCat.Object.Turn = angle = 0;
    }
}
