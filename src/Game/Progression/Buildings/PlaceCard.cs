namespace LadleLane.Game;

/// <summary>A small card with a tail that points at something on the street: from above where there is room, else from below.</summary>
public sealed class PlaceCard : Panel
{
    private const float Gap = 70, Margin = 130;

    private static readonly PanelLook look = new(Tone.Of("FFF6E6"), 50) { Rim = 8, Shadow = 30 };

    private readonly Picture tail;

    public PlaceCard(string name) : base(name, look)
    {
        (Size, Anchor) = (new Vector2(430, 470), Anchor.TopLeft.WithPivot(0.5f, 0.5f));
        tail = Add(new Picture("tail", "pointer_tail") { Size = new Vector2(80, 56) });
        Icon = Add(new Picture("icon") { Anchor = Anchor.Top, Size = new Vector2(220), Offset = new Vector2(0, 20) });
        Title = Add(new Label("name") { Anchor = Anchor.Bottom, Size = new Vector2(380, 66), Offset = new Vector2(0, -156), LetterSize = 44 });
        AddBehaviour(new Placing());
    }

    public SceneObject? Target { get; set; }

    public Picture Icon { get; }

    public Label Title { get; }

    private void Place()
    {
        if (Target.IsNull() || OrthoCamera.Main is not { } camera) return;
        var (spot, half, window) = (camera.WorldToScreen(Target.Position), Size / 2, Screens.Window);
        var isAbove = spot.Y - Gap - Size.Y > window.Top + Margin;
        var middle = new Vector2(Math.Clamp(spot.X, window.Left + half.X, window.Right - half.X), spot.Y + (Gap + half.Y) * (isAbove ? -1 : 1));
        if (Position.X == middle.X && Position.Y == middle.Y) return;
        Position = new Vector3(middle, 0);
        tail.Offset = new Vector2(spot.X - middle.X, (half.Y + 20) * (isAbove ? 1 : -1));
        tail.LocalScale = new Vector3(1, isAbove ? 1 : -1, 1);
    }

    private sealed class Placing : Behaviour
    {
        protected override void OnEnabled() => ((PlaceCard)Object).Place();

        protected override void LateUpdate() => ((PlaceCard)Object).Place();
    }
}
