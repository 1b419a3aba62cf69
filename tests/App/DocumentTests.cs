namespace LadleLane.Tests;

public sealed class DocumentTests
{
    private readonly List<string> opened = [];

    public DocumentTests()
    {
        Street.Load();
        Device.Browser = opened.Add;
        AgreementPopup.Show().WaitFor();
    }

    [Fact]
    public void The_terms_can_be_read_in_the_game_and_that_sets_their_mark()
    {
        Finger.Press("Agreement Popup/touReadBtn");
        TestGame.Run(1, 0.1);
        var shown = Screens.Describe().Where(seen => seen.Path.Contains("paragraph") && seen.Text is { Length: > 0 })
            .Select(seen => seen.Text);
        Assert.Equal(TextUtil.GetLocalizingText("document_terms"), string.Join('\n', shown));
        Assert.Empty(opened);
        Assert.Equal((true, false), (IsSet("touCheckBtn"), IsSet("privacyCheckBtn")));
    }

    [Fact]
    public void A_page_among_the_texts_opens_in_the_browser_instead()
    {
        TableDataManager.dicLocalizeInfo["NOT_UI_privacy_statement"] = new Localize { En = "https://example.org/privacy" };
        AccountUtil.Language = "en";
        Finger.Press("Agreement Popup/privacyReadBtn");
        Finger.Press("Agreement Popup/privacyReadBtn");
        Assert.Equal(["https://example.org/privacy", "https://example.org/privacy"], opened);
        Assert.Equal((true, false), (IsSet("privacyCheckBtn"), Popups.IsUp(DocumentPopup.popupName)));
    }

    private static bool IsSet(string mark) => ((Toggle)Screens.FindByName(mark)!).IsOn;
}
