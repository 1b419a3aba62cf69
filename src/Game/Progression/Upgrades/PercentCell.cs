namespace LadleLane.Game;

/// <summary>A row for an ability that grows by percent points until its last level.</summary>
public abstract class PercentCell : UpgradeCell
{
    private static readonly PanelLook medal = new(Tone.Of("butter"), 52) { Rim = 6, RimColour = Tone.Of("gold") };

    private readonly Label before_percent = new("before_percent") { LetterSize = 30, Wraps = false };
    private readonly Picture arrowImage = new("arrowImage", "arrow_next") { Size = new Vector2(34) };
    private readonly Label after_percent = new("after_percent") { LetterSize = 30, Colour = Tone.Of("fern"), Wraps = false };

    protected PercentCell(string abilityId) : base(abilityId)
    {
        this.abilityId = abilityId;
        facts.Add(before_percent);
        facts.Add(arrowImage);
        facts.Add(after_percent);
    }

    public string abilityId { get; }

    /// <summary>Covers the button at the last level. Presses go through it.</summary>
    protected Panel AddMaxCover(string name)
    {
        var cover = AddButton(new Panel(name, medal) { BlocksPresses = false });
        // A little larger all round, or the button's green would shine out at the corners.
        cover.Size += new Vector2(6);
        cover.Offset = new Vector2(0, 3);
        var line = cover.Add(new Row("line") { Anchor = Anchor.Fill, Gap = 10 });
        line.Add(new Picture("trophy", "trophy") { Size = new Vector2(60) });
        line.Add(new Label("word", "MAX") { LetterSize = 42 });
        return cover;
    }

    /// <param name="after">None at the last level.</param>
    protected void ShowPercents(string before, string? after)
    {
        before_percent.SetCatText(before + "%");
        arrowImage.SetActive(after is not null);
        after_percent.SetCatText(after is null ? "(MAX)" : after + "%");
    }
}
