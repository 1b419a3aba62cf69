namespace LadleLane.Game;

/// <summary>An event's home: dishes become candy, candy becomes levels, and levels open the presents below.</summary>
public abstract partial class SeasonEventPopup(Festival festival) : FestivalPopup(festival)
{
    private const float FoodBarSeconds = 0.33f;

    public static Task Show(Festival festival) => Open(festival, $"{festival.Ordinal}SeasonEvent Popup");

    public void OnClickShop() => SeasonShopPopup.Show(Festival).Forget();

    public void OnClickAttendance() => SeasonEventAttendancePopup.Show(Festival).Forget();

    public static void OnClickFoodSellingInfo() => MessagePopup.Show("get_candy_text");

    protected override void Init()
    {
        passView.ResetScroller();
        RefreshFoodSellingCount();
        RefreshUI();
    }

    protected override void RefreshUI()
    {
        levelView.RefreshLevelView();
        levelView.RefreshExpView();
        passView.RefreshCells();
        stage.RefreshCrown();
        RefreshShopRedDot();
        RefreshAttendanceRedDot();
    }

    protected override void RefreshRemainTime()
    {
        base.RefreshRemainTime();
        RefreshFoodSellingRemainTime();
    }

    protected override void OnShow()
    {
        base.OnShow();
        Festival.Record.OnLevelUp += OnLevelUp;
        FoodUtil.OnFoodSellEvent += OnFoodSell;
    }

    protected override void OnHide()
    {
        base.OnHide();
        Festival.Record.OnLevelUp -= OnLevelUp;
        FoodUtil.OnFoodSellEvent -= OnFoodSell;
    }

    private void RefreshShopRedDot() => shopBtn.Dot.SetActive(Festival.CanPurchaseAnyShop);

    private void RefreshAttendanceRedDot() => attendanceBtn.Dot.SetActive(Festival.RewardableAnyAttendance);

    private void OnLevelUp()
    {
        passView.RefreshScroller();
        levelView.Celebrate();
        stage.Cheer();
    }

    private void OnFoodSell()
    {
        RefreshFoodSellingCount();
        if (Festival.Record.GetFoodCount() > 0) return;
        candyJoy.Play(0.6f);
        SoundController.PlaySfx(eSFX.SFX_TipGold, true);
    }

    /// <summary>In an event's last week dishes earn nothing more, and what they have earned wants to be used.</summary>
    private void RefreshFoodSellingRemainTime()
    {
        var left = Festival.TimeLeft - TimeSpan.FromDays(USeasonEvent.PurchaseOnlyDays);
        goFoodSellingObject.SetActive(left >= TimeSpan.Zero);
        lastWeek.SetActive(left < TimeSpan.Zero);
        txtFoodSellingRemainTime.SetCatText(TimeUtil.GetTimeString_SeasonEventType(left));
    }

    private void RefreshFoodSellingCount()
    {
        foodCandy.SetCatText(TextSpriteUtil.WithIconOf(Festival.Candy, Festival.SellingCandyAmount));
        sliderFoodSellingProgress.RunTo(Festival.Record.GetFoodCount(), Festival.SellingStandard, FoodBarSeconds);
    }
}
