using R3;

namespace LadleLane.Game;

/// <summary>The research tree, and below it the node that is chosen.</summary>
public sealed class FishingResearchPopup : UIPopupCommon
{
    public const string popupName = "Fishing Research Popup";

    private readonly ResearchTree tree = new() { Anchor = Anchor.Top, Offset = new Vector2(0, 160) };
    private readonly FishingResearchUpgradeStatus status = new() { Anchor = Anchor.Bottom, Offset = new Vector2(0, -22) };

    [Shown(popupName)]
    public static async Task Show()
    {
        var (research, popup) = await UIPopupCommonExtensions.Show<FishingResearchPopup>(popupName);
        research.Init();
        popup.Show();
    }

    public static Task Hide() => Popups.Hide(popupName);

    public void Init()
    {
        var running = UserData.Research.GetCurrentResearchingIdx();
        status.Refresh(FishingUtil.GetFishingResearchData(running)?.Index ?? tree.Slots[0].id, validationIgnore: true);
    }

    protected override void Build()
    {
        var card = AddCard("fishing_research", 1000, 1760);
        card.Offset = new Vector2(0, 20);
        card.CloseButton.Mark("touch_fishing_research_close");
        var goods = card.Body.Add(new Row("goods") { Anchor = Anchor.FillTop, Size = new Vector2(0, 80), Gap = 30 });
        goods.Offset = new Vector2(0, 66);
        goods.Add(new GoodsPill(GoodsType.FishingPoint, "icon_fish"));
        goods.Add(new GoodsPill(GoodsType.Dia, "icon_dia"));
        card.Body.Add(tree);
        card.Body.Add(status).Shown += tree.Refresh;
        G.Msg.Receive<GlobalMsg.OnResearchSlotClick>()
            .Subscribe(click => status.Refresh(click.slotIdx, validationIgnore: false))
            .RegisterTo(Alive);
    }
}
