namespace LadleLane.Game;

/// <summary>One thing in a list: its picture, what it is called, a line about it, and room for a button at the right.</summary>
public class ListCell : Panel
{
    private const float Side = 124, ButtonRoom = 320;

    public ListCell(string name = "Cell") : base(name, Looks.Cell)
    {
        Size = new Vector2(900, 170);
        Picture = Add(new Picture("Picture") { Anchor = Anchor.Left, Size = new Vector2(Side), Offset = new Vector2(22, -3) });
        var words = Add(new Column("Words")
        {
            Anchor = Anchor.Fill,
            Size = new Vector2(-Side - ButtonRoom - 60, -24),
            Offset = new Vector2((Side - ButtonRoom) / 2 + 10, -3),
            Stretch = true,
        });
        Title = words.Add(new Label("Title") { LetterSize = 42, Align = TextAlign.Left });
        Detail = words.Add(new Label("Detail") { LetterSize = 32, Align = TextAlign.Left, Colour = Tone.Of("cocoa") });
    }

    public Picture Picture { get; }

    public Label Title { get; }

    public Label Detail { get; }

    public TextButton AddButton(string name, string text) => Add(new TextButton(name, text)
    {
        Anchor = Anchor.Right,
        Size = new Vector2(ButtonRoom - 30, 118),
        Offset = new Vector2(-20, -3),
        LetterSize = 40,
    });
}
