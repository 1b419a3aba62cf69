namespace LadleLane.Game;

public sealed partial class AccountDeletePopup
{
    private readonly Label numberText = new("numberText") { Size = new Vector2(820, 60), LetterSize = 40, Wraps = false };
    private readonly TextInput textInputField = new("textInputField") { Size = new Vector2(720, 110), Look = Looks.Cell };

    protected override void Build()
    {
        var card = AddCard("Account_Delete", 940, 1160);
        card.AddStage(370).Add(new Picture("cat", "cat_asleep") { Size = new Vector2(250), Offset = new Vector2(0, 36) });
        var page = card.Body.Add(new Column("page") { Anchor = Anchor.FillBottom, Size = new Vector2(-60, 770), Gap = 22 });
        page.Add(Paragraph("descText1", "Account_Warning_Message", 42));
        page.Add(Paragraph("descText2", "Account_Input_Message", 36));
        page.Add(numberText);
        page.Add(textInputField).Submitted += _ => OnClick();
        page.Add(new TextButton("accDeleteBtn", "Account_Delete", ButtonColour.Red) { Size = new Vector2(720, 140), LetterSize = 42 })
            .Clicked += OnClick;
    }

    private static Label Paragraph(string name, string text, float size) =>
        new Label(name) { Size = new Vector2(820, size * 2.8f), LetterSize = size }.Localise(text);
}
