namespace LadleLane.Tests;

public class TextTests
{
    public TextTests()
    {
        TestGame.Start();
        TableDataManager.dicLocalizeInfo = new()
        {
            ["hello"] = new() { En = "Hello", De = "Hallo", Ko = "안녕" },
            ["seats"] = new() { En = "{0} of {1} seats" },
            ["Insufficient_Gem"] = new() { En = "Not enough gems" },
        };
        AccountUtil.Language = "en";
    }

    [Theory]
    [InlineData(0.5, "0")]
    [InlineData(-0.5, "0")]
    [InlineData(999, "999")]
    [InlineData(-12.7, "-12")]
    [InlineData(1000, "1a")]
    [InlineData(1234, "1.23a")]
    [InlineData(-1234, "-1.23a")]
    [InlineData(1500, "1.50a")]
    [InlineData(999_999.9, "1000a")]
    [InlineData(123_456_789, "123.46b")]
    [InlineData(1e78, "1z")]
    [InlineData(1e81, "1aa")]
    [InlineData(1e308, "100cx")]
    [InlineData(double.NaN, "0")]
    [InlineData(double.NegativeInfinity, "Infinity")]
    public void Big_numbers_get_a_letter(double number, string text) => Assert.Equal(text, TextUtil.ToCurrencyString(number));

    [Fact]
    public void Smaller_formats_read_as_everywhere()
    {
        Assert.Equal("12,345", TextUtil.ToComma(12345));
        Assert.Equal("999.5", TextUtil.ToComma(999.5m));
        Assert.Equal("50%", TextUtil.GetPercentText(0.5f));
        Assert.Equal("(3/1.20a)", TextUtil.GetProgressText(3, 1200));
        Assert.Equal("3/10", TextUtil.GetProgressText(3, 10, Parenthesis.Hide));
        Assert.Equal("59M 59S", TimeUtil.GetTimeString_SeasonEventType(new TimeSpan(0, 59, 59)));
        Assert.Equal("1D 3H", TimeUtil.GetTimeString_SeasonEventType(new TimeSpan(27, 0, 0)));
    }

    [Theory]
    [InlineData("de", "hello", "Hallo")]
    [InlineData("DE", "hello", "Hello")]
    [InlineData("fr", "hello", "")]
    [InlineData("de", "no such id", "no such id")]
    [InlineData("de", "no_such_id", "no_such_id")]
    [InlineData("de", "", "")]
    [InlineData("de", null, "")]
    public void Texts_follow_the_language(string language, string? id, string text)
    {
        AccountUtil.Language = language;
        Assert.Equal(text, TextUtil.GetLocalizingText(id));
        Assert.Equal(id == "no_such_id", Log.Recent().Any(line => line.Contains("There is no text")));
    }

    [Fact]
    public void Formats_are_filled_into_one_shared_builder()
    {
        var first = TextUtil.GetFormatTextForSb("seats", 3, 10);
        Assert.Equal("3 of 10 seats", first.ToString());
        Assert.Equal("1 2", TextUtil.GetFormatTextForSb("no such id", 1, 2).ToString());
        Assert.Equal("1 2", first.ToString());
        Assert.Equal("Hello", TextUtil.GetFormatTextForSbWithExist("hello", 5).ToString());
    }

    [Fact]
    public void A_refusal_has_its_message_and_an_unknown_one_its_name()
    {
        Assert.Equal("Not enough gems", StatusCodeUtil.GetStatusMessage(StatusCode.GOODS_LACK));
        Assert.Equal("스테이터스코드 - OK 는 정의되지 않음.", StatusCodeUtil.GetStatusMessage(StatusCode.OK));
        Assert.Equal("goods.guide_cat_point_content", ItemUtil.GetItemGuideText("catpoint").Content);
        Assert.Throws<ArgumentOutOfRangeException>(() => ItemUtil.GetItemGuideText("fish"));
    }
}
