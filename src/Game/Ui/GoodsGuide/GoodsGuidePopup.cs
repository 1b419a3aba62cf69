namespace LadleLane.Game;

/// <summary>All that the player can be rich in. A tap on one tells what it is for and where it comes from.</summary>
[Popup(GoodsGuidePopup.popupName)]
public sealed partial class GoodsGuidePopup : UIPopupCommon, IOnClickBack
{
    public const string popupName = "Goods Guide Popup";

    private readonly GoodsGuideCell[] cells = [.. Enum.GetValues<GoodsType>().Select(type => new GoodsGuideCell(type))];

    [Shown(popupName)]
    public static async Task Show()
    {
        var (guide, popup) = await UIPopupCommonExtensions.Show<GoodsGuidePopup>(popupName);
        guide.Init();
        popup.Show();
    }

    /// <summary>Tells of one kind of goods only: for whoever taps its counter.</summary>
    public static async Task Explain(GoodsType goods)
    {
        await Show();
        var guide = Popups.Get(popupName)!.Get<GoodsGuidePopup>()!;
        guide.ShowList(false);
        guide.OpenDetail(guide.cells.First(cell => cell.goodType == goods));
        await Wait.Until(() => !guide.goodsDetailPopup.ActiveSelf || !guide.Popup.IsUp);
        guide.Popup.Hide();
    }

    public static Task Hide() => Popups.Hide(popupName);

    public void Init()
    {
        Refresh();
        ShowList(true);
        goodsDetailPopup.SetActive(false);
        tipText.Say("goods_guide_talk");
    }

    public void Refresh()
    {
        foreach (var cell in cells) cell.ShowAmount();
    }

    public void OnClick() => Refresh();

    public void OnClickBack()
    {
        if (goodsDetailPopup.ActiveSelf) goodsDetailPopup.OnClickClose();
        else Popup.Hide();
    }

    protected override void OnShow()
    {
        base.OnShow();
        TimeUtil.OnOneSecondAction += Refresh;
    }

    protected override void OnHide()
    {
        base.OnHide();
        TimeUtil.OnOneSecondAction -= Refresh;
    }

    private void ShowList(bool isShown)
    {
        card.SetActive(isShown);
        goodsDetailPopup.Darkens = isShown;
    }

    private void OpenDetail(GoodsGuideCell cell)
    {
        var (title, content, icon) = cell.Entry;
        goodsDetailPopup.Tell(title, content, icon);
    }
}

[OnHud(HudPlace.GoodsGuide)]
public sealed class GoodsGuidePopupButton : PopupOpenButton
{
    protected override Task Open() => GoodsGuidePopup.Show();
}
