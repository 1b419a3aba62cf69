namespace LadleLane.Game;

/// <summary>Larger than a guest's bubble, since this one wants to be tapped.</summary>
public sealed class VisitorSign : WorldSign
{
    /// <summary>How small it is, and how many of its points lower, while it would hide a guest.</summary>
    private const float Modest = 0.6f, Lower = 110, Speed = 4;

    /// <summary>In units of the street: the bubble's middle over its tip, and the middle of a seated guest's face and order.</summary>
    private const float MiddleHeight = 0.75f, GuestHeight = 1.6f;

    /// <summary>From middle to middle, as the player sees them: nearer than this they overlap.</summary>
    private static readonly Vector2 reach = new(0.7f, 1.05f);

    private float modesty, contentment;

    private readonly Picture icon = new("icon") { Size = new Vector2(146), Offset = new Vector2(0, -18) };

    public string Says { get => icon.Address; set => icon.Address = value; }

    /// <summary>It wants no more taps: its picture shrinks away.</summary>
    public bool IsContent { get; set; }

    protected override Widget Make()
    {
        var bubble = new Picture("bubble", "bubble") { Anchor = HeldAt(0.5f, 1), Size = new Vector2(210, 234) };
        bubble.Add(icon);
        return bubble;
    }

    /// <summary>While it passes before a table, it ducks out of the guests' faces.</summary>
    protected override void OnPlaced(Widget shown, OrthoCamera camera)
    {
        var share = Ease.InOutCubic(Approach(ref modesty, CoversAGuest(camera)));
        shown.Position += new Vector3(0, Lower * share * shown.LocalScale.Y, 0);
        shown.LocalScale *= float.Lerp(1, Modest, share) * (1 - Ease.InOutCubic(Approach(ref contentment, IsContent)));
    }

    private static float Approach(ref float share, bool isOn)
    {
        var step = Speed * Clocks.UnscaledDelta;
        return share += Math.Clamp((isOn ? 1 : 0) - share, -step, step);
    }

    private bool CoversAGuest(OrthoCamera camera)
    {
        if (GameController.Instance is not { } street) return false;
        var middle = camera.Object.ToLocal(Object.Position + Vector3.UnitY * MiddleHeight);
        foreach (var cat in street.AllSpawnCats)
        {
            if (!cat.HasSeat || cat.target is not null) continue;
            var apart = Vector3.Abs(camera.Object.ToLocal(cat.Object.Position + Vector3.UnitY * GuestHeight) - middle);
            if (apart.X < reach.X && apart.Y < reach.Y) return true;
        }
        return false;
    }
}
