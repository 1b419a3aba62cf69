namespace LadleLane.Game;

/// <summary>Words that float over their object: a price, a shout.</summary>
public sealed class WorldText : Behaviour
{
    /// <summary>Its middle is put where the object appears, measured from the canvas's corner.</summary>
    private static readonly Anchor floating = new(Vector2.Zero, Vector2.Zero, new Vector2(0.5f));
    private static Canvas? ground;
    private Label? label;
    private string text = "";

    public string Text
    {
        get => text;
        set
        {
            text = value;
            if (label is not null) label.Text = value;
        }
    }

    public float LetterSize { get; set; } = 44;

    /// <summary>How solid the words are.</summary>
    public float Alpha
    {
        get;
        set
        {
            field = value;
            if (label is not null) label.Alpha = value;
        }
    } = 1;

    /// <summary>Under every screen, over the whole world.</summary>
    private static Canvas Ground =>
        ground.IsNotNull() ? ground : ground = Scenes.Persistent.Add(new Canvas("World Texts", order: -10) { Touchable = false });

    [FreshStart]
    public static void Reset() => ground = null;

    protected override void OnEnabled()
    {
        label ??= Make();
        (label.Text, label.Alpha) = (text, Alpha);
        label.SetActive(true);
    }

    protected override void OnDisabled() => label?.SetActive(false);

    protected override void OnDestroyed() => label?.Destroy();

    private Label Make()
    {
        var made = new Label(Name) { Anchor = floating, LetterSize = LetterSize, Colour = Tone.White, Edge = Tone.Ink, Wraps = false };
        made.AddBehaviour(new FollowWorld { Target = Object });
        return Ground.Add(made);
    }
}
