namespace LadleLane.Game;

public sealed partial class SleepPopup : IScrollCells
{
    private const float RowHeight = 100, MostRows = 4.5f;

    private static readonly PanelLook night = new(Tone.Of("midnight"), 0), field = new(Tone.Of("twilight"), 48);

    private readonly SleepPopup_TimerModule timerModule = new()
    {
        Anchor = Anchor.Top,
        Offset = new Vector2(0, 750),
        Size = new Vector2(800, 130),
        LetterSize = 110,
        Colour = Tone.Cream,
    };
    private readonly Panel earnings = new("earnings", field) { Anchor = Anchor.Top, Offset = new Vector2(0, 940) };
    private readonly ScrollList scroller = new("scroller") { Anchor = Anchor.Fill, Size = new Vector2(-40) };
    private readonly SleepPopup_ModeOffModule offModule = new() { Anchor = Anchor.Bottom, Offset = new Vector2(0, -130) };

    int IScrollCells.Count => SleepUtil.GetItemsCount();

    float IScrollCells.SizeOf(int index) => RowHeight;

    Widget IScrollCells.Show(ScrollList list, int index)
    {
        var cell = list.Take(() => new SleepItemCellView());
        cell.Init(SleepUtil.GetItemInfoByIndex(index).ItemId, index + 1 == SleepUtil.GetItemsCount());
        return cell;
    }

    protected override void Build()
    {
        Popup.Swells = false;
        Popup.ComesUnasked = true;
        Popup.Rank = PopupLayer.Question;
        var ground = Popup.Container.Add(new Panel("night", night) { Anchor = Anchor.Fill });
        var page = ground.Add(new Widget("page") { Size = new Vector2(DesignCanvas.Width, DesignCanvas.Height) });
        page.Add(new NightSky());
        page.Add(new SleepingCat("cat") { Anchor = Anchor.Top, Offset = new Vector2(0, 300) });
        page.Add(timerModule);
        page.Add(earnings).Add(scroller);
        page.Add(new Label("hint")
        {
            Anchor = Anchor.Bottom,
            Offset = new Vector2(0, -300),
            Size = new Vector2(900, 110),
            LetterSize = 38,
            Colour = Tone.Of("clay"),
        }).Localise("sleep_hint");
        page.Add(offModule).OnComplete += Popup.Hide;
        scroller.Cells = this;
    }

    /// <summary>The list grows with what has come in, and stays where the player has scrolled it to.</summary>
    private void RefreshScroller()
    {
        earnings.Size = new Vector2(760, 40 + RowHeight * Math.Min(MostRows, SleepUtil.GetItemsCount()));
        scroller.Refresh();
    }
}
