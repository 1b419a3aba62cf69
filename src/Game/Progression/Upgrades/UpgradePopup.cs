namespace LadleLane.Game;

/// <summary>A card with a cat at work on top, a word from it, the purse that pays, and rows below.</summary>
public abstract class UpgradePopup : UIPopupCommon, IUI_Popup_ShortCut
{
    protected const float RowGap = 10;

    private const float StageHeight = 330;

    public virtual void Init() { }

    /// <param name="host">The object file of the cat.</param>
    /// <param name="wideHeight">In a window with room for two columns.</param>
    /// <returns>The room beside the cat.</returns>
    protected Widget AddPage(string title, string host, Widget list, float height = 1630, float? wideHeight = null)
    {
        var card = AddCard(title, 1000, height);
        if (wideHeight is { } high) card.WideSize = new Vector2(1960, high);
        card.Offset = new Vector2(0, 30);
        var stage = card.AddStage(StageHeight).Add(new Widget("middle") { Anchor = Anchor.FillCentre, Size = new Vector2(980, 0) });
        var window = stage.Add(new Showcase("host")
        {
            Anchor = Anchor.BottomLeft,
            Size = new Vector2(340, 310),
            Offset = new Vector2(10, 0),
        });
        window.ViewHeight = 1.75f;
        window.Focus = new Vector3(0, 0.74f, 0);
        Props.Make(host, window.Set);
        list.Anchor = Anchor.Fill;
        list.Size = new Vector2(-40, -StageHeight - 14);
        list.Offset = new Vector2(0, StageHeight / 2 + 7);
        card.Body.Add(list);
        return stage.Add(new Widget("beside")
        {
            Anchor = Anchor.BottomRight,
            Size = new Vector2(600, 230),
            Offset = new Vector2(-30, -20),
        });
    }

    protected static ScrollArea ListOf(IEnumerable<Widget> rows)
    {
        var list = new ScrollArea("list");
        ((Column)list.Content).Gap = RowGap;
        foreach (var row in rows) list.Content.Add(row);
        list.Content.Add(new Widget("end") { Size = new Vector2(20) });
        return list;
    }

    protected static void AddWordAndPurse(Widget room, string word, GoodsType goods)
    {
        room.Add(new Label("word")
        {
            Anchor = Anchor.FillTop,
            Size = new Vector2(0, 136),
            LetterSize = 36,
        }).Localise(word);
        room.Add(new CurrencyPill("purse", goods) { Anchor = Anchor.Bottom });
    }
}
