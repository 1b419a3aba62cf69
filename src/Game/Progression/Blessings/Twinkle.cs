namespace LadleLane.Game;

/// <summary>Little stars that come and go round something blessed.</summary>
public sealed class Twinkle : Widget
{
    private const int Count = 4;
    private const float Round = 1.6f, StarSize = 38;

    public Twinkle(string name, float radius) : base(name)
    {
        for (var i = 0; i < Count; i++)
        {
            var (sine, cosine) = MathF.SinCos((i + 0.6f) * MathF.Tau / Count);
            Add(new Picture("star", "star") { Size = new Vector2(StarSize), Offset = new Vector2(cosine, sine) * radius });
        }
        AddBehaviour(new Motion());
    }

    private sealed class Motion : Behaviour
    {
        protected override void Update()
        {
            for (var i = 0; i < Count; i++)
            {
                var share = (float)((Clocks.Unscaled / Round + i * 0.37) % 1);
                Object.Children[i].LocalScale = new Vector3(Math.Max(0.01f, MathF.Sin(share * MathF.Tau)));
            }
        }
    }
}
