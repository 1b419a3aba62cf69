namespace LadleLane.Game;

public sealed partial class CustomDecoSettingPopup
{
    private static readonly Vector2 buttonSize = new(300, 140);

    private readonly Exhibit icon = new("icon", 190) { Anchor = Anchor.TopLeft, Offset = new Vector2(44, 26) };
    private readonly Label nameText = Line("nameText", top: 44, height: 70, letterSize: 52);
    private readonly Label hint = Line("hint", top: 114, height: 96, letterSize: 36);
    private readonly TextButton deleteBtn = new("deleteBtn", "deco_put_away", ButtonColour.Red) { Size = buttonSize, LetterSize = 42 };
    private readonly TextButton settingBtn = new("settingBtn", "install") { Size = buttonSize, LetterSize = 42 };

    public void Refresh()
    {
        var item = NItemUtil.GetItemInfo(CustomDecoInfo.ItemId)!;
        nameText.Localise(item.ItemLocalName);
        icon.Address = item.ItemIconImage;
        settingBtn.Text = startingSlot is null ? "install" : "custom_deco_modify";
        deleteBtn.SetActive(startingSlot is not null);
        hint.SetActive(startingSlot is null || CustomDecoController.Instance?.CanSpawnCheck(decoId).found == true);
    }

    /// <summary>No veil: the street behind it is dragged and tapped as ever.</summary>
    protected override void Build()
    {
        Popup.Overlay.SetActive(false);
        var card = AddSheet(new Panel("Card", Looks.Card)
        {
            Anchor = Anchor.Bottom,
            Size = new Vector2(1020, 420),
            Offset = new Vector2(0, -40),
        });
        card.Add(icon);
        card.Add(nameText);
        card.Add(hint).Localise("deco_place_hint");
        var answers = card.Add(new Row("answers") { Anchor = Anchor.Bottom, Offset = new Vector2(0, -44), Gap = 20, Fit = true });
        var cancel = new TextButton("cancelBtn", "Cancel", ButtonColour.Sand) { Size = buttonSize, LetterSize = 42 };
        answers.Add(cancel).Clicked += OnCancel;
        cancel.Clicked += ScreenSound.Close;
        answers.Add(deleteBtn).Clicked += OnClickDelete;
        answers.Add(settingBtn).Clicked += OnClickSetting;
    }

    private static Label Line(string name, float top, float height, float letterSize) => new(name)
    {
        Anchor = Anchor.TopLeft,
        Offset = new Vector2(260, top),
        Size = new Vector2(710, height),
        LetterSize = letterSize,
        Align = TextAlign.Left,
    };
}
