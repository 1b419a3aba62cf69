using static LadleLane.Tests.Growing;

namespace LadleLane.Tests;

public sealed class GoodsGuideTests
{
    private const string Guide = GoodsGuidePopup.popupName;

    public GoodsGuideTests() => Street.Load();

    [Fact]
    public void It_lists_the_amounts_and_explains_every_kind()
    {
        UserData.Info.Gem = 1234567;
        UserData.Inventory.AddItem("gold_ticket_1", 2);
        UserData.Inventory.AddItem("gold_ticket_6", 1);
        Open(GoodsGuidePopup.Show());
        Assert.Equal(("1,234,567", "1h:2 / 3h:0 / 6h:1"), (Says($"{Guide}/Dia/goodsValue"), Says($"{Guide}/GoldTicket/goodsValue")));
        foreach (var kind in Enum.GetNames<GoodsType>())
        {
            Finger.Press($"{Guide}/{kind}");
            Assert.DoesNotContain("guide_", Says($"{Guide}/goodsDetailTitle") + Says($"{Guide}/goodsDetailContent"));
            Assert.NotEqual("", PictureAt($"{Guide}/goodsDetailIcon"));
            Finger.Press($"{Guide}/backBtn");
        }
    }

    [Fact]
    public void A_tap_on_a_counter_tells_what_it_counts()
    {
        Street.Open();
        Street.Run(10);
        Explains("HUD/Dia", "gem");
        Open(RecipeInfoPopup.Show());
        Explains("Recipe Popup/purse", "recipe");
        Open(GoodsGuidePopup.Show());
        Finger.Press($"{Guide}/{GoodsType.Dia}");

        static void Explains(string counter, string goods)
        {
            Finger.Press(counter);
            Assert.Equal(TextUtil.GetLocalizingText($"goods_guide_{goods}_title"), Says($"{Guide}/goodsDetailTitle"));
            Finger.Press($"{Guide}/backBtn");
            Street.Run(1);
            Assert.False(Popups.IsUp(Guide));
        }
    }

    [Fact]
    public void A_shortage_cancels_what_was_under_way_and_only_one_of_gems_is_told()
    {
        using var flow = new CancellationTokenSource();
        UserData.Inventory.AddAdsItem(1);
        Assert.Equal((true, false), (GoodsUtil.GoodsCheck("ads_ticket", 1, true, flow), flow.IsCancellationRequested));
        Assert.Equal((false, true), (GoodsUtil.GoodsCheck("ads_ticket", 2, true, flow), flow.IsCancellationRequested));
        GoodsUtil.ShowItemInsufficientMessage("gold");
        Assert.Empty(Popups.Up);
        GoodsUtil.ShowItemInsufficientMessage("gem");
        Assert.True(Popups.IsUp("YesorNo"));
        foreach (var id in (string[])["bait", "no such thing"])
            Assert.Throws<ArgumentOutOfRangeException>(() => GoodsUtil.ShowItemInsufficientMessage(id));
    }
}
