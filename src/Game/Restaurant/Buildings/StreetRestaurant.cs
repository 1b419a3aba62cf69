namespace LadleLane.Game;

/// <summary>A stall by the street: guests eat standing, one order is cooked at a time, and no staff is needed.</summary>
public sealed class StreetRestaurant : CookingPlace
{
    private StreetRestaurantGroup? _parentCookAreaGroup;
    private bool _chefBusy;

    public List<StreetRestaurantLine> streetRestaurantLines = [];

    protected override bool HasPlayedConstruction => UserCookingData!.playedLv1Effect;

    public StreetRestaurantGroup? GetParentGroup()
    {
        _parentCookAreaGroup ??= Object.GetAbove<StreetRestaurantGroup>();
        parentId = _parentCookAreaGroup?.id ?? parentId;
        return _parentCookAreaGroup;
    }

    /// <summary>Cooks one order; the next guest has to wait for it.</summary>
    public async Task Order()
    {
        await Wait.Until(() => !_chefBusy, Alive);
        _chefBusy = true;
        try
        {
            await Wait.Unscaled(PlayState(CookingData?.CookAnimation), Alive);
        }
        finally
        {
            _chefBusy = false;
        }
    }

    public void RefreshIdleAnimation()
    {
        if (streetRestaurantLines.TrueForAll(line => !line.isBusy)) PlayState(CookingData?.IdleAnimation);
    }

    protected override void FindGroup() => GetParentGroup();

    protected override string ModelOf(ShapeInfo shape) => shape.AtypeShapeResourceName;

    protected override void ChangeModel(string address)
    {
        foreach (var line in streetRestaurantLines) line.ReleaseCatParent();
        base.ChangeModel(address);
        streetRestaurantLines = [.. CookObject!.Below()
            .Where(part => part.Name.StartsWith("GuestPoint", StringComparison.Ordinal))
            .Select(point => point.AddOrGetComponent<StreetRestaurantLine>())];
    }

    protected override void ShowReady() => PlayState(CookingData?.IdleAnimation);

    protected override async Task Construct()
    {
        using var taken = new Taken();
        SetLinesBusy(true);
        taken.GiveBack(() => SetLinesBusy(false));
        CookObject!.SetActive(false);
        BuildingTexts.ShowLanguage(CookObject.Find("EFFECT/IconCon/FX_Pop_Table_Square2x2"));
        await Wait.Frames(1, Alive);
        CookObject.SetActive(true);
        await Wait.Unscaled(PlayState(CookingData?.ConstructAnimation), Alive);
        UserData.Cooking.IsNewFlagUpdate(parentId, 0);
        ShowReady();
    }

    protected override bool CanTap() => base.CanTap() && !GameEtcController.isOpeningArea;

    protected override async Task OnTap()
    {
        if (!await BringIntoView()) return;
        if (CookingUtil.HasUnlocked(parentId, 0)) CookingInfoPopup.Show(parentId, TabType.Level).Forget();
        else if (CanUnlock) CookingCraftingPopup.Show(Object, parentId).Forget();
    }

    private void SetLinesBusy(bool isBusy)
    {
        foreach (var line in streetRestaurantLines) line.isBusy = isBusy;
    }
}
