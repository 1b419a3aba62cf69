namespace LadleLane.Game;

public sealed partial class RamenMiniGameHelpPopup
{
    private const float PictureSize = 150, LargePictureSize = 190;

    private readonly PopupCard card = new("ramen_help", 1000, 1400, "helpCard");
    private readonly FootTabs tabs = new();
    private readonly ToastCard likeLock = new("likeLock"), comboLock = new("comboLock");

    public RamenMiniGameHelpPopup(RamenMiniGameController play) : base("help")
    {
        this.play = play;
        Add(new Panel("dark", new PanelLook(Tone.Of("veil").WithAlpha(185), 0)) { Size = new Vector2(8000) });
        Add(card).CloseButton.Mark("touch_ramen_help_close").Clicked += Hide;
        card.Add(tabs);
        AddPage("cook",
            Step("noodles", "Photo_Ramen_Basket", "Photo_CookSlot2"),
            Step("bowl", "Photo_CookSlot3", "Photo_Ramen2"),
            Step("topping", "Photo_Ramen_Tray_CharCiu", "Photo_Ramen3"),
            Step("serve", "Photo_Ramen3", "Good_Face"),
            Step("tea", "Photo_Ramen_Teapot", "Photo_GreenTea_2"));
        AddPage("trash",
            LargeStep("burn", "Photo_CookSlot3", "Photo_CookSlot4"),
            LargeStep("burnt", "Photo_CookSlot4", "Photo_Ramen_Bin"),
            LargeStep("wrong", "Photo_Ramen4", "Photo_Ramen_Bin"));
        AddPage("like", LargeStep("quick", "icon_heart", "icon_CatCoin"), LargeStep("late", "clock", "Angry_Face"), likeLock);
        AddPage("combo", LargeStep("chain", "Photo_Ramen9", "combo_1"), LargeStep("hot", "combo_3", "icon_CatCoin"), comboLock);
    }

    private void AddPage(string name, params Widget[] steps)
    {
        var page = card.Body.Add(new Column(name) { Anchor = Anchor.Fill, Size = new Vector2(0, -140), Gap = 22 });
        foreach (var step in steps) page.Add(step);
        tabs.Add(new TabButton(name + "Tab", "ramen_tab_" + name, 224), page);
    }

    /// <summary>What is tapped, what comes of it, and a line about it.</summary>
    private static Panel Step(string name, string from, string to)
    {
        var step = new Panel(name, Looks.Cell) { Size = new Vector2(920, 216) };
        step.Add(new Picture("from", from) { Size = new Vector2(PictureSize), Offset = new Vector2(-365, 0) });
        step.Add(new Picture("arrow", "arrow_next") { Size = new Vector2(52), Offset = new Vector2(-259, 0) });
        step.Add(new Picture("to", to) { Size = new Vector2(PictureSize), Offset = new Vector2(-153, 0) });
        var words = new Label("words") { LetterSize = 38, Align = TextAlign.Left };
        (words.Size, words.Offset) = (new Vector2(490, 186), new Vector2(192, -3));
        step.Add(words).Localise("ramen_help_" + name);
        return step;
    }

    /// <summary>For a page with little on it: the line stands under the pictures.</summary>
    private static Panel LargeStep(string name, string from, string to)
    {
        var step = new Panel(name, Looks.Cell) { Size = new Vector2(920, 372) };
        step.Add(new Picture("from", from) { Size = new Vector2(LargePictureSize), Offset = new Vector2(-170, -66) });
        step.Add(new Picture("arrow", "arrow_next") { Size = new Vector2(72), Offset = new Vector2(0, -66) });
        step.Add(new Picture("to", to) { Size = new Vector2(LargePictureSize), Offset = new Vector2(170, -66) });
        step.Add(new Label("words") { Size = new Vector2(840, 120), Offset = new Vector2(0, 100) })
            .Localise("ramen_help_" + name).LetterSize = 42;
        return step;
    }
}
