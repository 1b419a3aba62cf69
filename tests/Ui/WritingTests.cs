namespace LadleLane.Tests;

public sealed class WritingTests
{
    private readonly Canvas canvas;

    public WritingTests()
    {
        TestGame.Start();
        TestGame.OpenAssets();
        canvas = Scenes.Current.Add(new Canvas("Page"));
    }

    [Theory]
    [InlineData("The cats cook noodles", 300, "The cats cook|noodles")]
    [InlineData("고양이가 국수를 끓여요", 260, "고양이가|국수를 끓여요")]
    [InlineData("猫がラーメンを作っています。おいしいよ！", 350, "猫がラーメンを|作っています。|おいしいよ！")]
    [InlineData("大きなお店と小さなお庭", 230, "大きな|お店と|小さなお庭")]
    [InlineData("「ひとつだけ」と言って受け取る", 370, "「ひとつだけ」と|言って受け取る")]
    [InlineData("他说，猫咪好可爱。", 140, "他说，|猫咪好|可爱。")]
    [InlineData("他說「貓咪好可愛」。", 200, "他說|「貓咪好|可愛」。")]
    [InlineData("收养母鸡吧！每颗蛋里都有惊喜。", 460, "收养母鸡吧！|每颗蛋里都有惊喜。")]
    [InlineData("招財貓會幫你存金幣。", 260, "招財貓會幫|你存金幣。")]
    [InlineData("把乌冬面升到 15 级", 250, "把乌冬面|升到 15 级")]
    [InlineData("魑魅魍魉来了", 180, "魑魅魍魉|来了")]
    [InlineData("แมว\u200Bกำลัง\u200Bทำ\u200Bบะหมี่", 235, "แมว\u200Bกำลัง\u200B|ทำ\u200Bบะหมี่")]
    [InlineData("बिल्लियाँ नूडल्स पका रही हैं", 320, "बिल्लियाँ नूडल्स|पका रही हैं")]
    [InlineData("one\ntwo <color=red>and</color> <sprite name=icon_gold>", 600, "one|two and \uFFFC")]
    [InlineData("1 < 2 and 3 > 2", 600, "1 < 2 and 3 > 2")]
    public void Lines_end_where_the_language_allows_it(string text, float width, string lines)
    {
        var label = canvas.Add(new Label("Text", text) { Size = new Vector2(width, 600), LetterSize = 44 });
        Assert.Equal(lines.Split('|'), label.Lines.Select(line => line.TrimEnd(' ')));
    }

    [Fact]
    public void A_long_word_gets_smaller_letters_before_it_is_torn()
    {
        var label = canvas.Add(new Label("Text", "Sehenswürdigkeiten") { Size = new Vector2(360, 60), LetterSize = 44 });
        Assert.Single(label.Lines);
        label.Size = new Vector2(60, 60);
        Assert.True(label.Lines.Length > 1);
        var torn = canvas.Add(new Label("Text", "おしまい！") { Size = new Vector2(180, 600), LetterSize = 44, Shrink = 1 });
        Assert.Equal(["おしま", "い！"], torn.Lines);
    }

    [Fact]
    public void Letters_join_and_marks_take_no_room()
    {
        float Width(string text) => canvas.Add(new Label("Text", text)).ActualSize.X;
        Assert.True(Width("क्ष") < Width("क") + Width("ष"));
        Assert.Equal(Width("นา"), Width("น้า"), 1f);
        Assert.Equal("", Fonts.Missing("Xin chào, ąęłşğıİ, 貓咪 猫咪 ねこ 고양이 แมว\u200B बिल्ली «…» €₩₫¥"));
        Assert.Equal("𓃠", Fonts.Missing("cat 𓃠𓃠"));
    }
}
