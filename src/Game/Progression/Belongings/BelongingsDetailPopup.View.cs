namespace LadleLane.Game;

public sealed partial class BelongingsDetailPopup
{
    private const float StageHeight = 440, Height = 1060, ButtonsHeight = 170;

    private readonly PopupCard card = new("", 880, Height);
    private readonly Picture icon = new("icon") { Size = new Vector2(330), Offset = new Vector2(0, 34) };

    private readonly Label saying = new("saying")
    {
        Size = new Vector2(780, 104),
        LetterSize = 38,
        Colour = Tone.Of("soil"),
    };

    private readonly Label explain = new("explain") { Anchor = Anchor.Fill, Size = new Vector2(-50, -16), LetterSize = 42 };
    private readonly Label level = new("level") { Size = new Vector2(230, 70), LetterSize = 42, Wraps = false };
    private readonly Gauge fill = new("fill") { Size = new Vector2(520, 58) };
    private readonly Label count = new("count") { Anchor = Anchor.Fill, Size = new Vector2(-20, -6), LetterSize = 36 };
    private readonly Row buttons = new("goActionBtn") { Size = new Vector2(800, 140), Gap = 20 };
    private readonly TextButton unEquipBtn = new("unEquipBtn", "belongings_take_off", ButtonColour.Sand) { Size = new Vector2(330, 140) };
    private readonly TextButton actionBtn = new("actionBtn", "Equip") { Size = new Vector2(430, 140) };

    protected override void Build()
    {
        AddCard(card).AddStage(StageHeight).Add(icon);
        var page = card.Body.Add(new Column("page")
        {
            Anchor = Anchor.FillTop,
            Offset = new Vector2(0, StageHeight + 20),
            FitHeight = true,
            Gap = 24,
        });
        page.Add(saying);
        page.Add(new Panel("ability", Looks.Field) { Size = new Vector2(780, 130) }).Add(explain);
        var growth = page.Add(new Row("growth") { Size = new Vector2(780, 90), Gap = 16 });
        growth.Add(level);
        growth.Add(fill).Add(count);
        page.Add(buttons).Add(unEquipBtn).Clicked += UnEquip;
        buttons.Add(actionBtn).Mark("touch_belongings_action").Clicked += () => action?.Invoke();
    }

    private void ShowButtons(bool shown)
    {
        buttons.SetActive(shown);
        actionBtn.SetActive(shown);
        card.Size = card.Size with { Y = shown ? Height : Height - ButtonsHeight };
    }

    private void AllowClosing(bool allowed)
    {
        Popup.HidesOnBackButton = allowed;
        Popup.HidesOnOverlay = allowed;
        card.CloseButton.SetActive(allowed);
    }
}
