namespace LadleLane.Gallery;

internal static partial class Pages
{
    public static readonly (string, Func<Canvas>[])[] All =
        [("popup", [Street, Popup]), ("widgets", [Widgets]), ("languages", [Languages]), ("icons", [Icons])];

    private static readonly (string Code, string Line)[] lines =
    [
        ("ko", "고양이가 국수를 끓이고 있어요. 1,240 <sprite name=icon_gold>을 벌었습니다!"),
        ("en", "The cats are cooking noodles. You earned 1,240 <sprite name=icon_gold>!"),
        ("vi", "Những chú mèo đang nấu mì. Bạn kiếm được 1.240 <sprite name=icon_gold>!"),
        ("ja", "ねこたちがラーメンを作っています。「1,240 <sprite name=icon_gold>」かせぎました！"),
        ("zh-TW", "貓咪們正在煮麵。你賺到了 1,240 <sprite name=icon_gold>！"),
        ("zh-CN", "猫咪们正在煮面。你赚到了 1,240 <sprite name=icon_gold>！"),
        ("id", "Kucing-kucing sedang memasak mi. Kamu mendapat 1.240 <sprite name=icon_gold>!"),
        ("es", "¡Los gatos están cocinando fideos! Ganaste 1.240 <sprite name=icon_gold>."),
        ("pt", "Os gatos estão cozinhando macarrão. Você ganhou 1.240 <sprite name=icon_gold>!"),
        ("de", "Die Katzen kochen Nudeln. Du hast 1.240 <sprite name=icon_gold> verdient – großartig!"),
        ("fr", "Les chats préparent des nouilles. Vous avez gagné 1 240 <sprite name=icon_gold> !"),
        ("th", "แมว\u200Bกำลัง\u200Bทำ\u200Bบะหมี่\u200Bอยู่ คุณ\u200Bได้รับ 1,240 "
            + "<sprite name=icon_gold> แล้ว! ที่\u200Bนี่\u200Bน้ำ\u200Bซุป\u200Bอร่อย"),
        ("tr", "Kediler erişte pişiriyor. 1.240 <sprite name=icon_gold> kazandın, şahane!"),
        ("it", "I gatti stanno cucinando gli spaghetti. Hai guadagnato 1.240 <sprite name=icon_gold>!"),
        ("ms-MY", "Kucing-kucing sedang memasak mi. Anda memperoleh 1,240 <sprite name=icon_gold>!"),
        ("nl", "De katten koken noedels. Je hebt 1.240 <sprite name=icon_gold> verdiend!"),
        ("hi", "बिल्लियाँ नूडल्स पका रही हैं। आपने 1,240 <sprite name=icon_gold> कमाए! क्षत्रिय विद्यार्थी"),
    ];

    private static Canvas Icons()
    {
        var canvas = new Canvas("Icons");
        var card = canvas.Add(new Panel("Card", Looks.Card) { Anchor = Anchor.Fill, Size = new Vector2(-20) });
        var grid = card.Add(new Grid("Icons")
        {
            Anchor = Anchor.Fill,
            Size = new Vector2(-50),
            Columns = 8,
            Cell = new Vector2(110, 110),
            Gap = new Vector2(14, 14),
        });
        foreach (var name in Assets.Addresses<Sprite>().Order()) grid.Add(new Picture(name, name));
        return canvas;
    }

    private static Canvas Languages()
    {
        var canvas = new Canvas("Languages");
        var card = canvas.Add(new Panel("Card", Looks.Card) { Anchor = Anchor.Fill, Size = new Vector2(-40) });
        var column = card.Add(new Column("Lines") { Anchor = Anchor.Fill, Size = new Vector2(-60), Gap = 14 });
        foreach (var (code, line) in lines)
        {
            var height = code is "th" or "hi" ? 120 : 90;
            var row = column.Add(new Row(code) { Gap = 20, Size = new Vector2(940, height) });
            row.Add(new Label("Code", code) { Size = new Vector2(110, 50), LetterSize = 30, Colour = Tone.Of("bark") });
            row.Add(new Label("Line", line)
            {
                Size = new Vector2(800, height),
                LetterSize = 36,
                Align = TextAlign.Left,
                Font = code switch
                {
                    "ja" => Fonts.Japanese,
                    "zh-CN" => "ChironGoRoundCN",
                    "th" => Fonts.Thai,
                    "hi" => Fonts.Hindi,
                    _ => Fonts.Round
                },
            });
        }
        return canvas;
    }
}
