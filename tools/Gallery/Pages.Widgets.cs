namespace LadleLane.Gallery;

/// <summary>Every widget in each of its states.</summary>
internal static partial class Pages
{
    private static Canvas Widgets()
    {
        var canvas = new Canvas("Widgets");
        var card = canvas.Add(new PopupCard("Everything", 1000, 1720) { Offset = new Vector2(0, 30) });
        var column = card.Body.Add(new Column("Rows")
        {
            Anchor = Anchor.Fill,
            Size = new Vector2(-60, -100),
            Offset = new Vector2(0, 30),
            Gap = 26,
            Align = 0.5f,
        });

        var buttons = column.Add(new Row("Buttons") { Gap = 20, Fit = true });
        buttons.Add(new TextButton("Green", "Build") { Size = new Vector2(280, 130) });
        buttons.Add(new TextButton("Grey", "Build", ButtonColour.Grey)
        {
            Size = new Vector2(280, 130),
            Price = "<sprite name=icon_dia> 90",
        });
        buttons.Add(new TextButton("Orange", "Free", ButtonColour.Orange)
        {
            Size = new Vector2(280, 130),
            Price = "<sprite name=icon_ads>",
        });

        var more = column.Add(new Row("More") { Gap = 20, Fit = true });
        more.Add(new TextButton("Off", "Disabled") { Size = new Vector2(280, 130), Enabled = false });
        more.Add(new TextButton("Red", "Delete", ButtonColour.Red) { Size = new Vector2(280, 130) });
        more.Add(new TextButton("Long", "Auf die nächste Stufe verbessern") { Size = new Vector2(280, 130) });

        var switches = column.Add(new Row("Switches") { Gap = 40, Fit = true });
        switches.Add(new Switch("Music") { IsOn = true });
        switches.Add(new Switch("Effects"));
        switches.Add(new CheckBox("Agree") { IsOn = true });
        switches.Add(new CheckBox("Terms"));
        switches.Add(new Slider("Volume") { Size = new Vector2(330, 28), Amount = 0.6f });

        var fields = column.Add(new Row("Fields") { Gap = 24, Fit = true });
        fields.Add(new TextInput("Name") { Size = new Vector2(420, 96), Hint = "Your name" });
        fields.Add(new DropDown("Language")
        {
            Size = new Vector2(420, 96),
            Options = ["English", "Deutsch", "日本語", "한국어", "ไทย", "हिन्दी"],
            Index = 2,
        });

        var fills = column.Add(new Row("Fills") { Gap = 24, Fit = true });
        foreach (var (filling, share) in new[] { (Filling.Clock, 0.7f), (Filling.FromBottom, 0.5f), (Filling.FromLeft, 0.4f) })
            Layered(fills, "icon_gold", filling, share);
        fills.Add(new Picture("Tinted", "icon_heart") { Size = new Vector2(110), Tint = Tone.Of("lilac") });
        fills.Add(new Picture("Grey", "hud_lucky_cat") { Size = new Vector2(110), Grey = true });
        fills.Add(new Picture("Turned", "hud_riceball")
        {
            Size = new Vector2(110),
            LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, 0.3f),
        });

        var list = column.Add(new ScrollList("Staff") { Size = new Vector2(900, 560), Gap = 14 });
        list.Cells = new Staff();
        list.Place = 60;
        column.Add(new ToastCard()).Text.Text = "Not enough <sprite name=icon_gold>. The cats work on it.";
        return canvas;
    }

    private static void Layered(Widget row, string icon, Filling filling, float share)
    {
        var both = row.Add(new Widget { Size = new Vector2(110) });
        both.Add(new Picture("Ground", icon) { Anchor = Anchor.Fill, Grey = true, Alpha = 0.5f });
        both.Add(new Picture("Filled", icon) { Anchor = Anchor.Fill, Filling = filling, Amount = share });
    }

    private sealed class Staff : IScrollCells
    {
        public int Count => 40;

        public float SizeOf(int index) => 170;

        public Widget Show(ScrollList list, int index)
        {
            var cell = list.Take(NewCell);
            cell.Name = $"cook {index + 1}";
            cell.Title.Text = $"Cook {index + 1}";
            cell.Detail.Text = $"Cooks {index * 3 + 5}% faster";
            return cell;
        }

        private static ListCell NewCell()
        {
            var cell = new ListCell();
            cell.Picture.Address = "hud_staff";
            cell.AddButton("Hire", "Hire").Price = "<sprite name=icon_gold> 1.2k";
            return cell;
        }
    }
}
