namespace LadleLane.Game;

/// <summary>The card on which a visitor stands in person, says something and holds out what it has brought.</summary>
public sealed class VisitorCard : PopupCard
{
    private const float StageHeight = 560, Width = 940, TextWidth = 820;

    private readonly Column middle;
    private readonly Row buttons;

    /// <param name="look">The address of the visitor's body.</param>
    public VisitorCard(string title, string look, float height = 1220) : base(title, Width, height)
    {
        Stage = AddStage(StageHeight);
        Window = Stage.Add(new Showcase("visitor") { Anchor = Anchor.Fill, ViewHeight = 2, Focus = new Vector3(0, 0.78f, 0) });
        Visitor = Props.Make(look, Window.Set);
        Visitor.Turn = -12;
        middle = Body.Add(new Column("middle")
        {
            Anchor = Anchor.FillTop,
            Offset = new Vector2(0, StageHeight),
            Size = new Vector2(0, height - StageHeight - 250),
            Gap = 20,
        });
        buttons = Body.Add(new Row("buttons") { Anchor = Anchor.Bottom, Offset = new Vector2(0, -56), Gap = 30, Fit = true });
    }

    public Widget Stage { get; }

    public Showcase Window { get; }

    public SceneObject Visitor { get; }

    public void Play(string state) => Visitor.GetBelow<Animator>()?.Play(state);

    public Label AddWords(string name, float height = 120, float letterSize = 40) =>
        middle.Add(new Label(name) { Size = new Vector2(TextWidth, height), LetterSize = letterSize });

    /// <summary>A field with a heap of gold in large figures.</summary>
    public Label AddGold(string name)
    {
        var field = middle.Add(new Panel("gold", Looks.Field) { Size = new Vector2(TextWidth, 150) });
        var row = field.Add(new Row("row") { Anchor = Anchor.Fill, Gap = 16 });
        row.Add(new Picture("icon", "icon_gold") { Size = new Vector2(100) });
        return row.Add(new Label(name) { LetterSize = 76, Wraps = false });
    }

    public TextButton AddButton(string name, string text, Action clicked, ButtonColour colour = ButtonColour.Sand, float width = 330)
    {
        var button = buttons.Add(new TextButton(name, text, colour) { Size = new Vector2(width, 150), LetterSize = 46 });
        button.Clicked += clicked;
        return button;
    }

    public TextButton AddFilmButton(string name, string text, Action clicked)
    {
        var button = AddButton(name, text, clicked, ButtonColour.Orange, 470);
        button.Add(AdsTicketCollection.OnCorner());
        return button;
    }
}
