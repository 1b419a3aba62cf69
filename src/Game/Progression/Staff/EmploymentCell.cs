namespace LadleLane.Game;

/// <summary>One kind of cook or server: how many work here, and the next one to hire.</summary>
public sealed partial class EmploymentCell : Widget
{
    private readonly CatCategory role;
    private readonly FoodType FoodType;

    private int Owned => UserData.Cat.GetCatCountWithFoodType(role, FoodType);

    public void RefreshAll()
    {
        var offers = StaffOffer.For(role, FoodType);
        SetActive(offers.Count > 0);
        if (offers.Count == 0) return;
        Describe(offers[0]);
        Count(Owned, offers.Count);
        Offer(offers.ElementAtOrDefault(Owned));
        RefreshCanPurchaseCheck();
    }

    /// <summary>The player has become richer or poorer.</summary>
    public void RefreshCanPurchaseCheck()
    {
        var canHire = CanPurchase() == StatusCode.OK;
        redDot.SetActive(canHire);
        employmentBtn.ShowIfAffordable();
        Brighten(canHire || Owned > 0);
        cellBgImage.Address = Owned > 0 ? "basic_imgbox" : "basic_imgbox2";
    }

    protected override void OnActiveChanged()
    {
        base.OnActiveChanged();
        UserData.Info.OnChangedGold -= RefreshCanPurchaseCheck;
        if (!IsActive) return;
        UserData.Info.OnChangedGold += RefreshCanPurchaseCheck;
        RefreshAll();
    }

    private StatusCode CanPurchase() => CatUtil.CanPurchase(role, FoodType);

    private void Purchase()
    {
        if (CatUtil.ServerAndChefPurchase(role, FoodType) is not { } cat) return;
        RefreshAll();
        EmploymentPopup.Hide().Forget();
        G.Msg.Publish(new GlobalMsg.OnPurchaseNewCat(role, cat.idx));
        SoundController.PlaySfx(eSFX.SFX_Summon_Employee, true);
    }
}
