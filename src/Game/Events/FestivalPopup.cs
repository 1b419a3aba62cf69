namespace LadleLane.Game;

/// <summary>A screen of one event: it follows the player's progress and the clock, and closes when the event ends.</summary>
public abstract class FestivalPopup(Festival festival) : UIPopupCommon
{
    private IDisposable? following;

    protected Festival Festival { get; } = festival;

    protected FestivalCard Card { get; private set; } = null!;

    protected FestivalBanner Banner { get; private set; } = null!;

    /// <summary>An event that isn't open opens nothing.</summary>
    protected static async Task Open(Festival festival, string popupName)
    {
        if (!festival.IsOpen) return;
        var (page, popup) = await UIPopupCommonExtensions.Show<FestivalPopup>(popupName);
        page.Init();
        page.RefreshRemainTime();
        popup.Show();
    }

    protected virtual void Init() => RefreshUI();

    protected abstract void RefreshUI();

    protected virtual void RefreshRemainTime()
    {
        if (Festival.IsOpen) Banner.ShowTimeLeft(Festival.TimeLeft);
        else Popup.Hide();
    }

    /// <summary>A card in the event's colours. What is added to the result stands below its scenery.</summary>
    protected Column AddPage(string title, float height, float sceneryHeight)
    {
        AddCard(Card = new FestivalCard(Festival.Theme, title, 1000, height));
        var page = Card.Body.Add(new Column("page") { Anchor = Anchor.Fill, Stretch = true, Align = 0 });
        Banner = page.Add(new FestivalBanner(Festival.Theme, sceneryHeight));
        return page;
    }

    protected override void OnShow()
    {
        base.OnShow();
        following = Festival.Follow(RefreshUI);
        TimeUtil.OnOneSecondAction += RefreshRemainTime;
    }

    protected override void OnHide()
    {
        base.OnHide();
        following?.Dispose();
        TimeUtil.OnOneSecondAction -= RefreshRemainTime;
    }
}
