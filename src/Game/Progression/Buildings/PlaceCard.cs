namespace LadleLane.Game;

/// <summary>A small card with a tail that points at a spot: from above where there is room, else from below.</summary>
public sealed class PlaceCard : Panel
{
    private const float Gap = 56, Margin = 130, Rim = 8, StageHeight = 270;

    private static readonly PanelLook look = new(Tone.Of("ivory"), 50) { Rim = Rim, Shadow = 30 };

    private readonly Picture tail;

    public PlaceCard(string name) : base(name, look)
    {
        Size = new Vector2(490, 530);
        Anchor = Anchor.TopLeft.WithPivot(0.5f, 0.5f);
        var body = Add(new Widget("body")
        {
            Anchor = Anchor.Fill,
            Size = new Vector2(-2 * Rim),
            Masks = true,
            MaskRadius = look.Radius - Rim,
        });
        var stage = body.Add(new Picture("stage") { Anchor = Anchor.FillTop, Size = new Vector2(0, StageHeight), Sprite = Rays.Warm });
        Icon = stage.Add(new Exhibit("icon", 240));
        Title = Add(new Label("name")
        {
            Anchor = Anchor.Bottom,
            Size = new Vector2(440, 70),
            Offset = new Vector2(0, -166),
            LetterSize = 46,
            Wraps = false,
        });
        tail = Add(new Picture("tail", "pointer_tail") { Size = new Vector2(80, 56) });
    }

    public Exhibit Icon { get; }

    public Label Title { get; }

    /// <param name="spot">On the design canvas.</param>
    public void PointAt(Vector2 spot)
    {
        var half = Size / 2;
        var window = Screens.Window;
        var side = spot.Y - Gap - Size.Y > window.Top + Margin ? -1 : 1;
        var middle = new Vector2(Math.Clamp(spot.X, window.Left + half.X, window.Right - half.X), spot.Y + (Gap + half.Y) * side);
        middle.Y = Math.Clamp(middle.Y, window.Top + half.Y, window.Bottom - half.Y);
        var reach = half.X - look.Radius - tail.Size.X / 2;
        if (Position.X != middle.X || Position.Y != middle.Y) Position = new Vector3(middle, 0);
        tail.Offset = new Vector2(Math.Clamp(spot.X - middle.X, -reach, reach), (half.Y + 20) * -side);
        tail.LocalScale = new Vector3(1, -side, 1);
    }
}
