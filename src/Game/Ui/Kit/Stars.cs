namespace LadleLane.Game;

/// <summary>How many stars something has earned, out of all it can earn.</summary>
public sealed class Stars : Row
{
    public Stars(string name = "Stars", int of = 5, float size = 72) : base(name)
    {
        (Fit, Gap) = (true, size * 0.1f);
        for (var i = 0; i < of; i++) Add(new Picture($"Star {i + 1}", "star_off") { Size = new Vector2(size) });
    }

    public int Count
    {
        set
        {
            for (var i = 0; i < Children.Count; i++) ((Picture)Children[i]).Address = i < value ? "star" : "star_off";
        }
    }
}
