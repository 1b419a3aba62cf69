namespace LadleLane.Game;

/// <summary>
/// The row in which something gains a level: its picture with the level on it, what it does, and at the right what the next
/// level brings over the button that buys it.
/// </summary>
public abstract class UpgradeCell : Panel
{
    public const float Width = 940, Height = 184;

    private const float Side = 148, ButtonWidth = 300;

    private static readonly PanelLook tile = new(Tone.Of("sand"), 34), tag = new(Tone.Of("soil"), 20);

    protected readonly Picture icon = new("icon") { Size = new Vector2(112), Offset = new Vector2(0, -12) };
    protected readonly Label level = new("level") { LetterSize = 28, Colour = Tone.White, Wraps = false };
    protected readonly Label title = new("title") { LetterSize = 38, Align = TextAlign.Left, LineHeight = 1.12f };
    protected readonly Column words = new("words") { Anchor = Anchor.Fill, Stretch = true, Gap = 4 };
    protected readonly Row facts = new("facts") { Anchor = Anchor.FillTop, Size = new Vector2(0, 52), Gap = 6 };

    protected readonly Widget deal = new("deal")
    {
        Anchor = Anchor.Right,
        Size = new Vector2(ButtonWidth, 160),
        Offset = new Vector2(-16, -3),
    };

    protected UpgradeCell(string name) : base(name, Looks.Cell)
    {
        Size = new Vector2(Width, Height);
        var frame = Add(new Panel("frame", tile) { Anchor = Anchor.Left, Size = new Vector2(Side), Offset = new Vector2(16, -3) });
        frame.Add(icon);
        frame.Add(new Panel("tag", tag)
        {
            Anchor = Anchor.Bottom,
            Fit = true,
            Size = new Vector2(28, 4),
            Offset = new Vector2(0, 4),
        }).Add(level);
        words.Size = new Vector2(-Side - ButtonWidth - 66, -26);
        words.Offset = new Vector2((Side - ButtonWidth) / 2 + 4, -3);
        Add(words).Add(title);
        Add(deal).Add(facts);
    }

    /// <summary>To the player's data, while the row can be seen.</summary>
    protected abstract void Subscribe();

    protected abstract void Unsubscribe();

    protected T AddButton<T>(T button) where T : Widget
    {
        button.Anchor = Anchor.FillBottom;
        button.Size = new Vector2(0, 104);
        if (button is TextButton worded) worded.LetterSize = 42;
        return deal.Add(button);
    }

    protected void Celebrate(eSFX sound) => Cheer.Over(icon, sound);

    /// <summary>For levels that a held button buys one after another.</summary>
    protected void CelebrateLevel()
    {
        Cheer.Over(icon);
        LevelTune.Play(isStar: false, eSFX.SFX_Upgrade_Education_Recipe);
    }

    protected override void OnActiveChanged()
    {
        base.OnActiveChanged();
        Unsubscribe();
        if (IsActive) Subscribe();
    }
}
