namespace LadleLane.Game;

/// <summary>A page, and how it would like to be shown. It always starts without cookies and cache, where that can be asked for.</summary>
public sealed record WebPage(string Address, string Title, string BarColour)
{
    /// <summary>Over the whole screen, with back and forward buttons and windows of its own; else a popup without them.</summary>
    public bool IsFullBrowser { get; init; }
}

public interface IWebView
{
    /// <summary>Done when the player is back in the game.</summary>
    Task Show(WebPage page);
}

/// <summary>The player's own browser, which looks as it likes.</summary>
public sealed class BrowserView : IWebView
{
    /// <summary>Seconds after which a browser that has not come to the front isn't waited for.</summary>
    private const double Patience = 10;

    public async Task Show(WebPage page)
    {
        Device.OpenAddress(page.Address);
        var late = Clocks.Unscaled + Patience;
        await Wait.Until(() => !Device.IsInFront || Clocks.Unscaled > late);
        await Wait.Until(() => Device.IsInFront);
    }
}
