namespace LadleLane.Game;

/// <summary>A table with its seats. It shows whether it is built, can be built or has to wait.</summary>
public sealed partial class TableAreaGroup : GroupBuildCommon
{
    private const string BuildClip = "Table_SquareA01_V2";
    private const string RestClip = "Empty";

    private readonly LevelUpEffect levelUp = new();
    private bool _colliderAPathBoundsComplete;
    private bool isBeingBuilt;

    /// <summary>Plays the building of the table.</summary>
    public Animator? animator;

    /// <summary>The ground that the built table blocks.</summary>
    public SceneObject? baseObject;

    /// <summary>Shows that the table can be built.</summary>
    public SceneObject? craftFxParentTrans;

    /// <summary>What stands here until then.</summary>
    public SceneObject? vacant;

    /// <summary>Holds what only a built table shows.</summary>
    public SceneObject? craftObjectParentTrans;
    public List<TableArea> _tableAreas = [];
    public bool isUnlocked;

    public UTableData? UserTableData => UserData.Table.GetTableObjectData(id);

    public TableInfo? TableData => TableUtil.GetTableData(id);

    public bool CanUnlock => TableUtil.CanUnlock(id);

    public async Task Refresh()
    {
        isUnlocked = TableUtil.HasUnlocked(id);
        craftFxParentTrans?.SetActive(!isUnlocked && CanUnlock);
        vacant?.SetActive(!isUnlocked && !CanUnlock);
        if (!isUnlocked) return;
        await SkinRefresh();
        if (isBeingBuilt) return;
        if (!UserTableData!.showedEffect) await PlayBuildEffect();
        ControlActivePrevObject(true);
        if (animator is not null) animator.Enabled = false;
        AskForNewPaths();
    }

    /// <summary>Every table looks again when one is built: the next in line may now be built too.</summary>
    public void RefreshTableArea(int id) => Refresh().Forget();

    public void ShowLevelUpEffect(int id)
    {
        if (isUnlocked && id == this.id) levelUp.Show(_lvUpPosition).Forget();
    }

    public void ControlActivePrevObject(bool isOn)
    {
        foreach (var part in craftObjectParentTrans?.Children.Reverse().ToArray() ?? []) part.SetActive(isOn);
    }

    public Task RecipePointCollect()
    {
        if (isUnlocked)
            RewardTransactor.Transact(
                new RewardData(LogData.ItemId.recipe_point, TableUtil.FindRecipePointCollect(id), 0),
                new LogData(LogData.Category.TABLE, LogData.SubCategory.TABLE_RECIPE_POINT_COLLECT, id));
        return Task.CompletedTask;
    }

    /// <summary>Takes a free seat for the guest that is about to get it.</summary>
    public TableArea? GetNotBusyTable()
    {
        if (!isUnlocked || _tableAreas.FindAll(seat => seat.IsFree).PickRandomEx() is not { } seat) return null;
        seat.isBusy = true;
        return seat;
    }

    protected override void Awake() => ControlActivePrevObject(false);

    /// <summary>It gets no events while its area is closed, so it refreshes whenever it is enabled.</summary>
    protected override void OnEnabled()
    {
        UserData.Table.OnNewTableDelegate += RefreshTableArea;
        UserData.Table.OnChangedSpecificTableLevelDelegate += ShowLevelUpEffect;
        Refresh().Forget();
    }

    protected override void OnDisabled()
    {
        UserData.Table.OnNewTableDelegate -= RefreshTableArea;
        UserData.Table.OnChangedSpecificTableLevelDelegate -= ShowLevelUpEffect;
    }

    /// <summary>Nobody can sit down while the table is being put together.</summary>
    private async Task PlayBuildEffect()
    {
        using var taken = new Taken();
        SetBeingBuilt(true);
        taken.GiveBack(() => SetBeingBuilt(false));
        BuildingTexts.ShowLanguage(baseObject?.Find("EFFECT/FX_Pop_Table_Square2x2/FX_Pop_2x1"));
        await Wait.Frames(1, Alive);
        ControlActivePrevObject(true);
        PlayClip(BuildClip);
        GameController.Instance?.OwnerCat?.Admire(Object).Forget();
        await Wait.Unscaled(3, Alive);
        await Wait.Frames(1, Alive);
        PlayClip(RestClip);
        UserData.Table.UpdateShowEffectStatus(id);
    }

    private void SetBeingBuilt(bool isOn)
    {
        isBeingBuilt = isOn;
        foreach (var seat in _tableAreas) seat.isBusy = isOn;
    }

    private void PlayClip(string name)
    {
        if (animator is null) return;
        animator.Enabled = true;
        animator.Play(name);
    }

    private void AskForNewPaths()
    {
        if (_colliderAPathBoundsComplete) return;
        _colliderAPathBoundsComplete = true;
        foreach (var box in baseObject?.GetAll<BoxCollider>().ToArray() ?? []) G.Msg.Publish(new GlobalMsg.OnBoundsRescan(Bounds.Of(box)));
    }
}
