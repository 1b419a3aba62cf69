namespace LadleLane.Tests;

public sealed class LinkTests
{
    [Theory]
    [InlineData("https://example.org/en/terms", true)]
    [InlineData("http://ladlelane.example/", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("ladlelane.example", false)]
    [InlineData("", false)]
    public void Only_web_addresses_open(string address, bool opens)
    {
        var opened = new List<string>();
        Device.Browser = opened.Add;
        Device.OpenAddress(address);
        Assert.Equal(opens ? [address] : [], opened);
    }

    [Theory]
    [InlineData("?invitedby=abc", "invitedby=abc")]
    [InlineData("?a=1&a=2", "a=1,2")]
    [InlineData("?a=b=c", "a=b=c")]
    [InlineData("?a==b", "a=b")]
    [InlineData("?a", "a=")]
    [InlineData("?&;a=1;", "a=1")]
    [InlineData("?A=1&a=x%20y", "A=1 a=x%20y")]
    [InlineData("", "")]
    public void A_link_says_who_sent_it(string query, string found)
    {
        var link = "https://ladlelane.example/" + query;
        TestGame.Start();
        GameEtcController.inviteUserId = "nobody";
        TitleFlow.OnDynamicLink(link);
        Assert.Equal(query.Contains("invitedby") ? "abc" : "nobody", GameEtcController.inviteUserId);
        Assert.Equal(found, string.Join(' ', TitleFlow.DecodeQueryParameters(new Uri(link)).Select(pair => $"{pair.Key}={pair.Value}")));
    }
}
