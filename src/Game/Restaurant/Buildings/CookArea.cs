namespace LadleLane.Game;

/// <summary>A place at a station where one cat cooks. The first comes with the station, the others with its level.</summary>
public sealed class CookArea : CookingPlace
{
    private CookAreaGroup? _parentCookAreaGroup;

    public int cookAreaIdx;

    /// <summary>Taken by a cook, or still being built.</summary>
    public bool isBusy;

    /// <summary>The pan is on the fire, and is heard from its first moment.</summary>
    public bool isRealCooking
    {
        get;
        set
        {
            field = value;
            if (value) GetParentGroup()?.RefreshSound();
        }
    }

    public SceneObject? chefPoint;
    public SceneObject? foodPoint;
    public SceneObject? serverPoint;

    /// <summary>Where the pan steams. The station's own clip sets that off.</summary>
    public SceneObject? sizzlePosition;

    /// <summary>The station stands; cooks are sent only then.</summary>
    public bool Initialize { get; private set; }

    protected override int Slot => cookAreaIdx;

    protected override bool HasPlayedConstruction => cookAreaIdx switch
    {
        0 => UserCookingData!.playedLv1Effect,
        1 => UserCookingData!.playedLv2Effect,
        2 => UserCookingData!.playedLv3Effect,
        _ => true,
    };

    public CookAreaGroup? GetParentGroup()
    {
        _parentCookAreaGroup ??= Object.GetAbove<CookAreaGroup>();
        parentId = _parentCookAreaGroup?.id ?? parentId;
        return _parentCookAreaGroup;
    }

    protected override void Start()
    {
        base.Start();
        if (cookAreaIdx == 0 && GetParentGroup()?.id == CookingUtil.FirstStation) Object.Mark("first_station");
    }

    /// <summary>A station without the animation cooks without one.</summary>
    public async Task Play(string? state, CancellationToken token)
    {
        if (string.IsNullOrWhiteSpace(state) || animator.IsNull()) return;
        await Wait.Frames(1, token);
        PlayState(state);
    }

    protected override void FindGroup() => GetParentGroup();

    protected override string ModelOf(ShapeInfo shape) =>
        cookAreaIdx == 0 ? shape.AtypeShapeResourceName : shape.BtypeShapeResourceName ?? shape.AtypeShapeResourceName;

    protected override void TakeOver(SceneObject model)
    {
        chefPoint = Point(model, "ChefPoint");
        foodPoint = Point(model, "FoodPoint");
        serverPoint = Point(model, "ServerPoint");
        sizzlePosition = Point(model, "FX_sizzle");
    }

    /// <summary>A place with nothing on it must not catch the taps that are meant for its neighbour.</summary>
    protected override void ShowState(bool canUnlock)
    {
        base.ShowState(canUnlock);
        _collider?.Enabled = IsUnlocked || canUnlock;
    }

    /// <summary>A new look put on while somebody cooks goes on cooking.</summary>
    protected override void ShowReady()
    {
        PlayState(isRealCooking ? CookingData?.CookAnimation : CookingData?.IdleAnimation);
        Initialize = true;
    }

    protected override async Task Construct(CancellationToken token)
    {
        using var taken = new Taken();
        isBusy = true;
        taken.GiveBack(() => (isBusy, Initialize) = (false, true));
        CookObject!.SetActive(false);
        DressPopUp(CookObject.Find("EFFECT/IconCon"));
        await Wait.Frames(2, token);
        CookObject.SetActive(true);
        SoundController.PlaySfx(eSFX.SFX_Build_Cooking, true);
        GameController.Instance?.OwnerCat?.Admire(Object).Forget();
        await Wait.Unscaled(PlayState(CookingData?.ConstructAnimation), token);
        UserData.Cooking.IsNewFlagUpdate(parentId, cookAreaIdx);
    }

    protected override bool CanTap() =>
        base.CanTap() && BuildingsAnswer && (CookingUtil.HasUnlocked(parentId, cookAreaIdx) || CanUnlock);

    protected override async Task OnTap()
    {
        var owned = CookingUtil.HasUnlocked(parentId, cookAreaIdx);
        if (!await BringIntoView()) return;
        if (!owned && cookAreaIdx > 0) UserData.Cooking.Unlock(parentId, cookAreaIdx);
        else G.Msg.Publish(new OnBuildingTapped(CraftBuildType.COOK, parentId, owned, Object));
    }

    private void DressPopUp(SceneObject? icon)
    {
        if (icon is null) return;
        if (_parentCookAreaGroup?.basePivot?.LocalRotation is { } turn) icon.LocalRotation = turn with { Y = -turn.Y };
        if (icon.Find("Icon/trans/icon_Set/gacha_icon_bg/ItemIconPlace")?.Get<WorldPicture>() is { } picture)
            picture.Picture = CookingData?.FoodIconImage ?? "";
        BuildingTexts.ShowLanguage(icon.Find("FX_Pop_Table_Square2x2/FX_Pop_2x1"));
    }

    /// <summary>A model that lacks a point is served from where the station stands.</summary>
    private static SceneObject Point(SceneObject model, string name)
    {
        if (model.FindBelow(name) is { } point) return point;
        Log.Once(LogLevel.Error, $"{model.Name} has no '{name}'");
        return model;
    }
}
