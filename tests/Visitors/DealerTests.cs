namespace LadleLane.Tests;

public sealed class DealerTests : IDisposable
{
    private const int FilmTickets = 14;

    private readonly Lane lane = new(saved: true);

    private static (int Id, bool Sold)[] Goods => [.. UserData.Dealer.GetAllDealerItem().Select(offer => (offer.id, offer.purchased))];

    public void Dispose() => lane.Dispose();

    [Fact]
    public void The_goods_keep_their_marks_over_a_restart_are_renewed_once_by_film_and_anew_the_next_day()
    {
        Lane.Open();
        OpenFromDrawer();
        Assert.Equal([1, 1, 1, 2, 2, 3, 3, 3, 3, 3, 3], Goods.Select(offer => DealerUtil.GetDealerInfo(offer.Id)!.Type));
        Lane.Press("slot2/purchaseButton");
        lane.EndFilm(seen: false);
        Assert.DoesNotContain(Goods, offer => offer.Sold);
        BuyByFilm();
        var before = Goods;
        Street.Run(11);
        lane.Restart();
        OpenFromDrawer();
        Assert.Equal(before, Goods);

        Lane.Press("refreshBtn");
        lane.EndFilm();
        Assert.DoesNotContain(Goods, offer => offer.Sold);
        Assert.Null(Screens.FindPressable("refreshBtn", out _, out _));
        BuyByFilm();
        Street.Run(11);
        lane.Restart(day: 6);
        OpenFromDrawer();
        Assert.DoesNotContain(Goods, offer => offer.Sold);
        Assert.True(DealerPopup.CanRefresh);
    }

    [Fact]
    public void He_brings_neither_outfits_that_are_at_their_top_nor_tickets_for_films_that_no_longer_come()
    {
        string[] outfits = ["skin002", "skin005", "acc001"];
        foreach (var outfit in outfits) UserData.Equipment.UpsertNewItem(outfit, 0, UserEquipment.RowOf(outfit)!.MaxLevel);
        UserData.Equipment.UpsertNewItem("acc003", 0, UserEquipment.RowOf("acc003")!.MaxLevel - 1);
        Lane.Open();
        UserData.Dealer.Reset();
        UserData.Dealer.GetAllDealerItem()[^1].id = FilmTickets;
        OpenFromDrawer();
        Assert.Equal(["acc003"], On(2));
        Assert.Contains("ads_ticket", On(3));
        Popups.Hide(DealerPopup.popupName).Forget();
        UserData.Shop.Purchase("shop_remove_ad_step_3", 1);
        OpenFromDrawer();
        Assert.Equal(["acc003"], On(2));
        Assert.DoesNotContain("ads_ticket", On(3));

        static IEnumerable<string> On(int type) => Popups.Get(DealerPopup.popupName)!.Below().OfType<DealerShopSlot>()
            .Where(slot => slot.ActiveSelf).Select(slot => DealerUtil.GetDealerInfo(slot.idx)!).Where(row => row.Type == type).Select(row => row.ItemId);
    }

    [Fact]
    public void He_comes_after_ten_minutes_and_goes_home_after_a_gem_purchase_once_the_popup_is_closed()
    {
        Street.Set("thiefmole_day_limit", "0");
        Lane.Open();
        UserData.Info.Gem = 500;
        TestGame.Run(595, 0.1);
        Assert.False(DealerCat.IsActive);
        Assert.True(Street.RunUntil(() => DealerCat.State == DealerCat.eDealerCatState.Sale, 60));
        Lane.Tap(DealerCat.Instance!.Object);
        BuyByFilm();
        Assert.Equal(DealerCat.eDealerCatState.Sale, DealerCat.State);
        var gems = UserData.Info.Gem;
        Lane.Press("slot6/purchaseButton");
        Lane.Press("yesBtn");
        Assert.Equal(gems - DealerUtil.GetDealerInfo(Goods[5].Id)!.BuyCost, UserData.Info.Gem);
        var place = DealerCat.Instance.Object.Position;
        Street.Run(20);
        Assert.InRange(Vector3.Distance(place, DealerCat.Instance.Object.Position), 0, 0.4f);
        Input.Key("escape");
        Assert.True(Street.RunUntil(() => !DealerCat.IsActive, 60));
        Assert.Empty(Scenes.All<DealerCat>());
    }

    [Fact]
    public void Before_his_lesson_the_button_opens_nothing_and_in_it_the_first_goods_need_no_film()
    {
        Lane.Open();
        UserData.Tutorial.GetAll().RemoveAll(lesson => lesson.Id == DealerUtil.Tutorial);
        OpenFromDrawer();
        Assert.False(Popups.IsUp(DealerPopup.popupName));
        TutorialProcessor.CurrTutorialInfo = TutorialUtil.GetTutorialInfo(DealerUtil.Tutorial);
        DealerPopup.Show().Forget();
        Street.Run(0.5);
        Lane.Press($"slot{Array.FindIndex(Goods, offer => offer.Id == 1) + 1}/purchaseButton");
        Assert.True(UserData.Dealer.HasPurchased(1));
    }

    private static void OpenFromDrawer()
    {
        Lane.Press("moreBtn");
        Lane.Press("DealerPopupButton");
    }

    private void BuyByFilm()
    {
        Lane.Press("slot2/purchaseButton");
        lane.EndFilm();
        Assert.True(Goods[1].Sold);
        var slots = Popups.Get(DealerPopup.popupName)!.Below().OfType<DealerShopSlot>();
        Assert.Equal(["slot2"], slots.Where(slot => slot.FindBelow("purchased")!.ActiveSelf).Select(slot => slot.Name));
    }
}
