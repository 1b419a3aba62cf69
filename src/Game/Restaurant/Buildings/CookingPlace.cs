namespace LadleLane.Game;

/// <summary>Where one kind of food is made: a place at a station, or a street stall. It shows what the player has built there.</summary>
public abstract partial class CookingPlace : MapButton
{
    private readonly LevelUpEffect levelUp = new();
    private bool _colliderAPathBoundsComplete;
    private int? _currentShapeId;
    private WorldPicture? craftFxIcon;

    /// <summary>The id of the food.</summary>
    public int parentId;
    public BoxCollider? _collider;

    /// <summary>Shows that something can be built here.</summary>
    public SceneObject? craftFxParentTrans;

    /// <summary>What stands here until then.</summary>
    public SceneObject? vacant;

    /// <summary>Holds the model, once there is one.</summary>
    public required SceneObject craftObjectParentTrans;
    public SceneObject? CookObject;
    public Animator? animator;
    public SceneObject? effectPosition;
    public SceneObject? _lvUpPosition;

    public bool IsUnlocked { get; private set; }

    /// <summary>The player sees it: not while a small game takes the whole window.</summary>
    public bool IsInView => _collider is not null && OrthoCamera.Main is { } camera
        && Bounds.Of(_collider) is var box && camera.Sees(box.Center, box.Extents.Length());

    public UCookingData? UserCookingData => UserData.Cooking.GetCookingObjectData(parentId);

    public CookingInfo? CookingData => CookingUtil.GetCookingData(parentId);

    public bool CanUnlock => CookingUtil.CanUnlock(parentId, Slot);

    /// <summary>0 is the first place of a station, and every stall.</summary>
    protected virtual int Slot => 0;

    public async Task Refresh()
    {
        IsUnlocked = CookingUtil.HasUnlocked(parentId, Slot);
        ShowState(CanUnlock);
        if (!IsUnlocked) return;
        AskForNewPaths();
        if (FindLook() is not { } shape || _currentShapeId == shape.ShapeId) return;
        _currentShapeId = shape.ShapeId;
        await PutUp(ModelOf(shape));
    }

    public void RefreshCookArea(int id)
    {
        if (id == parentId) Refresh().Forget();
    }

    /// <summary>Whatever was built: this place may now be open too.</summary>
    public void LineRefresh() => Refresh().Forget();

    public void ShowLevelUpEffect(int id)
    {
        if (!IsUnlocked || id != parentId) return;
        levelUp.Show(_lvUpPosition, isStar: CookingUtil.IsStarLevel(UserCookingData!.level)).Forget();
    }

    protected virtual void ShowState(bool canUnlock)
    {
        craftObjectParentTrans.SetActive(IsUnlocked);
        craftFxParentTrans?.SetActive(canUnlock);
        vacant?.SetActive(!IsUnlocked && !canUnlock);
        if (!canUnlock || craftFxIcon is not null) return;
        craftFxIcon = craftFxParentTrans?.Below().FindEx(part => part.Name == "ItemIconPlace")?.Get<WorldPicture>();
        craftFxIcon?.Picture = CookingData?.FoodIconImage ?? "";
    }

    /// <summary>A save may name a look that the game no longer has. The first one stands in, or the orders would never be cooked.</summary>
    private ShapeInfo? FindLook()
    {
        if (ShapeUtil.GetShapeData(UserCookingData!.skinType) is { } worn) return worn;
        Log.Once(LogLevel.Warning, $"Station {parentId} wears a look {UserCookingData.skinType} that does not exist");
        return CookingData?.ShapeList is [var first, ..] ? ShapeUtil.GetShapeData(first) : null;
    }

    private void AskForNewPaths()
    {
        if (_colliderAPathBoundsComplete || _collider is null) return;
        _colliderAPathBoundsComplete = true;
        G.Msg.Publish(new GlobalMsg.OnBoundsRescan(Bounds.Of(_collider)));
    }
}
