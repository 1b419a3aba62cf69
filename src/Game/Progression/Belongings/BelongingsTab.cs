namespace LadleLane.Game;

/// <summary>A kind of belongings, with how many of them the player has.</summary>
public sealed class BelongingsTab : Toggle
{
    private static readonly PanelLook chosen = new(Tone.Of("butter"), 42) { Rim = 5, RimColour = Tone.Of("gold") };

    private readonly List<Label> counts = [];

    public BelongingsTab(string kind) : base(kind)
    {
        Size = new Vector2(305, 92);
        WhenOff = Face("Off", kind, Looks.Field, "");
        WhenOn = Face("On", kind, chosen, "2");
        Dot = Add(new RedDot($"{kind}RedDot"));
    }

    public RedDot Dot { get; }

    public string Count { set => counts.ForEach(label => label.SetCatText(value)); }

    private Panel Face(string name, string kind, PanelLook look, string number)
    {
        var face = new Panel(name, look) { Anchor = Anchor.Fill, BlocksPresses = false };
        var line = face.Add(new Row("line") { Anchor = Anchor.Fill, Size = new Vector2(-30, -10), Gap = 10 });
        line.Add(new Label("word") { LetterSize = 36, Wraps = false }).Localise($"belongings_tab_{kind}");
        counts.Add(line.Add(new Label($"{kind}Count{number}") { LetterSize = 30, Colour = Tone.Of("soil"), Wraps = false }));
        return face;
    }
}
