namespace LadleLane.Game;

/// <summary>The plain parts that the developers' screens are made of. Their words are not translated.</summary>
internal static class DevWidgets
{
    public static TextButton Key(string label, Action press, string? name = null)
    {
        var button = new TextButton(name ?? label, "", ButtonColour.Sand) { Size = new Vector2(290, 96) };
        button.Add(new Label("label", label)
        {
            Anchor = Anchor.Fill,
            Size = new Vector2(-30, -24),
            Offset = new Vector2(0, -6),
            LetterSize = 32,
        });
        button.Clicked += press;
        return button;
    }

    public static Grid Keys(IEnumerable<Widget> keys, int columns = 3, float width = 920)
    {
        const float gap = 12;
        var grid = new Grid("keys")
        {
            Columns = columns,
            Cell = new Vector2((width + gap) / columns - gap, 96),
            Gap = new Vector2(gap),
            Fit = true,
        };
        foreach (var key in keys) grid.Add(key);
        return grid;
    }

    public static Label Line(string name, string text = "") => new(name, text) { LetterSize = 28, Align = TextAlign.Left, Shrink = 1 };

    /// <summary>Text from anywhere, with nothing in it that a label would take for a tag.</summary>
    public static string Plain(string text) => text.Replace('<', '‹').Replace('>', '›');
}

/// <summary>Keeps a developers' screen up to date: when it appears, and twice a second from then on.</summary>
internal sealed class DevRefresh(Action show) : Behaviour
{
    private const double Period = 0.5;

    private double due;

    protected override void OnEnabled() => due = 0;

    protected override void Update()
    {
        if (Clocks.Real < due) return;
        due = Clocks.Real + Period;
        show();
    }
}
