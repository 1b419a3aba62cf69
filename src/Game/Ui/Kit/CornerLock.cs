namespace LadleLane.Game;

/// <summary>A small lock on the corner of a button or a tile.</summary>
public sealed class CornerLock : Picture
{
    public CornerLock(string name) : base(name, "lock")
    {
        Anchor = Anchor.TopRight;
        Size = new Vector2(54);
        Offset = new Vector2(12, -10);
    }
}
