namespace LadleLane.Game;

/// <summary>A kind of belongings, with how many of them the player has.</summary>
public sealed class BelongingsTab : TabButton
{
    private readonly Label count;

    public BelongingsTab(string kind) : base(kind, $"belongings_tab_{kind}", 304)
    {
        count = Words.Add(new Label($"{kind}Count") { LetterSize = 30, Wraps = false });
        Dot = Add(new RedDot($"{kind}RedDot"));
    }

    public RedDot Dot { get; }

    public string Count { set => count.SetCatText(value); }
}
