namespace LadleLane.Game;

/// <summary>Has to be slid from one end to the other, so that no cat on the keyboard does it by accident.</summary>
public sealed class SlideKnob : Panel, IDragTaker
{
    private const float Near = 10, Rim = 12;

    private readonly Widget knob;
    private bool held;

    public SlideKnob(string name, string sign, float width = 760, float height = 140)
        : base(name, new PanelLook(Tone.Of("ink"), height / 2) { Rim = 6, RimColour = Tone.Of("cocoa") })
    {
        Size = new Vector2(width, height);
        Add(new Picture("goal", "arrow_right")
        {
            Anchor = Anchor.Right, Size = new Vector2(height * 0.5f), Offset = new Vector2(-height * 0.3f, 0), Alpha = 0.6f,
        });
        knob = Add(new Panel("knob", Looks.Light with { Radius = height })
        {
            Anchor = Anchor.Left, Size = new Vector2(height - 2 * Rim), BlocksPresses = false,
        });
        knob.Add(new Picture("sign", sign) { Anchor = Anchor.Fill, Size = new Vector2(-24) });
        GoBack(0);
    }

    /// <summary>It has been slid to the end.</summary>
    public event Action? Slid;

    private float End => Size.X - knob.Size.X - Rim;

    public void GoBack(float seconds = 0.3f)
    {
        Tween.Kill(knob);
        if (seconds > 0) knob.TweenOffset(new Vector2(Rim, 0), seconds).Unscaled();
        else knob.Offset = new Vector2(Rim, 0);
    }

    public bool TakesDrag(Vector2 way) => true;

    public void PressDown(Vector2 point)
    {
        held = IsUsable && knob.RectInCanvas.Contains(point.X, point.Y);
        if (held) Tween.Kill(knob);
    }

    public void PressMoved(Vector2 point, bool dragged)
    {
        if (!held) return;
        knob.Offset = new Vector2(Math.Clamp(point.X - RectInCanvas.Left - knob.Size.X / 2, Rim, End), 0);
        if (End - knob.Offset.X >= Near) return;
        PressLost();
        Slid?.Invoke();
    }

    public void PressUp(Vector2 point, bool dragged) => PressLost();

    public void PressLost()
    {
        if (held) GoBack();
        held = false;
    }
}
