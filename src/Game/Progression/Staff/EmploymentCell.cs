namespace LadleLane.Game;

/// <summary>One kind of cook or server: how many work here, and the next one to hire.</summary>
public abstract partial class EmploymentCell(CatCategory role) : Behaviour
{
    private StaffOffer? next;

    public FoodType FoodType { get; init; }

    private int Owned => UserData.Cat.GetCatCountWithFoodType(role, FoodType);

    public void Refresh()
    {
        if (StaffOffer.For(role, FoodType) is not [var first, ..] offers) return;
        next = offers.ElementAtOrDefault(Owned);
        Describe(first);
        // Whoever was hired when there were more places stays.
        Count(Owned, Math.Max(Owned, offers.Count));
        ShowNext();
        RefreshCanPurchaseCheck();
    }

    /// <summary>The player has become richer or poorer.</summary>
    public void RefreshCanPurchaseCheck()
    {
        var canHire = CanPurchase() == StatusCode.OK;
        redDot.SetActive(canHire);
        tooUnknown.SetActive(next?.RequiredCatPoints > UserData.Info.CatPoint);
        employmentBtn.ShowIfAffordable();
        Brighten(canHire || Owned > 0);
        cellBgImage.Address = Owned > 0 ? "basic_imgbox" : "basic_imgbox2";
    }

    public void Purchase()
    {
        if (CatUtil.ServerAndChefPurchase(role, FoodType) is not { } cat) return;
        Refresh();
        EmploymentPopup.Hide().Forget();
        G.Msg.Publish(new GlobalMsg.OnPurchaseNewCat(role, cat.idx));
        SoundController.PlaySfx(eSFX.SFX_Summon_Employee, true);
    }

    protected override void OnEnabled()
    {
        UserData.Info.OnChangedGold += RefreshCanPurchaseCheck;
        Refresh();
    }

    protected override void OnDisabled() => UserData.Info.OnChangedGold -= RefreshCanPurchaseCheck;

    private StatusCode CanPurchase() => CatUtil.CanPurchase(role, FoodType);
}

public sealed class EmploymentChefCell() : EmploymentCell(CatCategory.Chef);

public sealed class EmploymentWaiterCell() : EmploymentCell(CatCategory.Server);
