namespace LadleLane.Game;

/// <summary>An event's stall: candy for films, gems or money, and goods for candy.</summary>
public abstract partial class SeasonShopPopup(Festival festival) : FestivalPopup(festival)
{
    private const string CandyPackage = "event_shop_1";

    public static Task Show(Festival festival) => Open(festival, $"{festival.Ordinal}SeasonEvent Shop Popup");

    public void OnClickAd()
    {
        var couldSkip = UserData.Inventory.CanAdsSkip().canSkip;
        if (Festival.FilmsLeft < 1) MessagePopup.Show("Exceeded_Ads_Run_Message");
        else RewardedFilm.Show($"{Festival.Ordinal}SeasonEvent_AdGet", () => GiveCandy(couldSkip), regret: "Please_Try_Again_Message");
    }

    public void OnClickGem()
    {
        if (!MayBuyCandy()) return;
        var question = TextUtil.Format("ask_for_purchase_desc", Festival.CandyGemCost);
        YesOrNoPopupAsync.Show("ask_for_purchase_title", question, "Confirm", "Cancel", BuyCandy);
    }

    public void OnClickIAP() => SeasonEvent_IAPPackageCell.Buy(Festival, CandyPackage).Forget();

    protected override void Init()
    {
        scroll.Place = 0;
        RefreshIAPProduct();
        RefreshIAPCells();
        RefreshUI();
    }

    protected override void RefreshUI()
    {
        RefreshAdProduct();
        RefreshGemProduct();
        RefreshSeasonShopCells();
        RefreshCandyAmount();
    }

    private void GiveCandy(bool couldSkip)
    {
        Festival.RewardFilm(couldSkip);
        goAdsCell.HandOver(Festival.Candy, Festival.CandyAdGetAmount, eSFX.SFX_Shop_Purchase);
    }

    /// <summary>Asked again at the answer: gems and the day's limit may have run out while the question stood.</summary>
    private bool MayBuyCandy() => GemPurse.Covers(Festival.CandyGemCost) && Festival.CanBuyCandy;

    private Task BuyCandy()
    {
        if (MayBuyCandy() && Festival.BuyCandy()) goGemCell.HandOver(Festival.Candy, Festival.CandyGemGetAmount, eSFX.SFX_Shop_Purchase);
        return Task.CompletedTask;
    }
}
