namespace LadleLane.Gallery;

/// <summary>A screen as players see it, built from the kit.</summary>
internal static partial class Pages
{
    public static Canvas Street()
    {
        var canvas = new Canvas("HUD");
        var goods = canvas.Add(new Row("Goods") { Anchor = Anchor.Top, Offset = new Vector2(0, 30), Gap = 24, Fit = true });
        foreach (var (name, icon, amount) in new[]
        {
            ("Gold", "icon_gold", "12.4k"), ("Dia", "icon_dia", "320"), ("Leaf", "icon_cat_leaf", "58"),
        })
            goods.Add(new CurrencyPill(name, icon)).Amount.Text = amount;
        var bar = canvas.Add(new Panel("Bar", new PanelLook(Tone.Of("paper"), 56) { Rim = 7, RimColour = Tone.Of("tan"), Shadow = 16 })
        {
            Anchor = Anchor.Bottom,
            Offset = new Vector2(0, -24),
            Size = new Vector2(1038, 204),
        });
        var buttons = bar.Add(new Row("Buttons") { Anchor = Anchor.Fill, Gap = 12 });
        foreach (var (name, sign) in new[]
        {
            ("Shop", "hud_shop"), ("Staff", "hud_staff"), ("Recipes", "hud_recipes"), ("Deco", "hud_deco"), ("Quests", "hud_quests"),
        })
            buttons.Add(new MenuButton(name, sign, name));
        ((MenuButton)buttons.Children[4]).Dot.SetActive(true);
        ((MenuButton)buttons.Children[4]).Dot.Number = 3;
        return canvas;
    }

    public static Canvas Popup()
    {
        var canvas = new Canvas("Popup", 10);
        canvas.Add(new Panel("Dim", new PanelLook(Tone.Of("veil").WithAlpha(150), 0)) { Anchor = Anchor.Fill });
        var card = canvas.Add(new PopupCard("Maple Street Ramen", 912, 1160) { Offset = new Vector2(0, 16) });
        var stage = card.AddStage(500);
        stage.Add(new Picture("Dish", "hud_ramen") { Size = new Vector2(330), Offset = new Vector2(0, 40) });
        stage.Add(new RoundArrow("Back", "arrow_left") { Anchor = Anchor.Left, Offset = new Vector2(12, 30) });
        stage.Add(new RoundArrow("Next", "arrow_right") { Anchor = Anchor.Right, Offset = new Vector2(-12, 30) });

        var column = card.Body.Add(new Column("Facts")
        {
            Anchor = Anchor.Fill,
            Size = new Vector2(-60, -520),
            Offset = new Vector2(0, 246),
            Gap = 14,
        });
        column.Add(new Stars { Count = 3 });
        column.Add(new Label("Level", "Lv. 34") { LetterSize = 60 });
        column.Add(new Gauge("Progress") { Size = new Vector2(700, 34), Amount = 0.4f });
        column.Add(new Label("Hint", "next star at level 40") { LetterSize = 32, Colour = Tone.Of("cocoa") });
        var price = column.Add(new Panel("Price", Looks.Field) { Size = new Vector2(780, 116) });
        price.Add(new Label("Text", "One bowl sells for <sprite name=icon_gold> 1.24k <sprite name=arrow_next><color=#3F7A34>1.31k</color>")
        {
            Anchor = Anchor.Fill,
            Size = new Vector2(-50, 0),
            LetterSize = 40,
        });
        column.Add(new TextButton("Upgrade", "Upgrade") { Size = new Vector2(620, 156), Price = "<sprite name=icon_gold> 18.6k" });

        var tabs = canvas.Add(new Tabs("Tabs") { Offset = new Vector2(0, 636), Gap = 18, Fit = true });
        tabs.Add(new TabButton("Level", "Level"), null);
        tabs.Add(new TabButton("Looks", "Looks"), null);
        return canvas;
    }
}
