namespace LadleLane.Game;

public sealed partial class DocumentPopup
{
    private const float PageWidth = 920, MostHeight = 1380, AroundPage = 150;

    private readonly PopupCard card = new("", 1020, MostHeight) { Offset = new Vector2(0, 130) };
    private readonly ScrollArea page = new("page")
    {
        Anchor = Anchor.Fill,
        Size = new Vector2(-60, 20 - AroundPage),
        Offset = new Vector2(0, 25),
    };

    protected override void Build()
    {
        AddCard(card).Body.Add(page);
        ((Column)page.Content).Gap = 18;
    }

    /// <summary>The card's height follows the length of its text.</summary>
    private void Write(string[] paragraphs)
    {
        foreach (var old in page.Content.Children.ToArray()) old.Destroy();
        foreach (var text in paragraphs)
        {
            var field = page.Content.Add(new Panel("paragraph", Looks.Field)
            {
                FitHeight = true,
                Size = new Vector2(PageWidth, 52),
            });
            field.Add(new Label("text") { Size = new Vector2(PageWidth - 80, 0), LetterSize = 40, Align = TextAlign.Left })
                .SetCatText(text);
        }
        card.Size = card.Size with { Y = Math.Min(MostHeight, page.Content.ActualSize.Y + AroundPage) };
        page.Place = 0;
    }
}
