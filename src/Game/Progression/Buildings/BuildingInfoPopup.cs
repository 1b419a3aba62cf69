namespace LadleLane.Game;

/// <summary>The screen of something the player has built: on one page it gets better, on the other it changes its look.</summary>
public abstract partial class BuildingInfoPopup : UIPopupCommon
{
    private int _selectedShapeId;

    public bool CanMovePrev => Neighbour(-1).IsOwned;

    public bool CanMoveNext => Neighbour(1).IsOwned;

    protected Building Building { get; private set; } = null!;

    protected TabType latestTab { get; private set; } = TabType.Level;

    protected abstract CraftBuildType Type { get; }

    public void Init(int id, TabType tabType = TabType.Level)
    {
        Building = Building.Of(Type, id);
        prevBtn.SetActive(CanMovePrev);
        nextBtn.SetActive(CanMoveNext);
        list.Place = 0;
        Open(tabType == TabType.Level ? TabType.Level : TabType.Deco);
    }

    public void ChangeLevelTab() => Open(TabType.Level);

    public void ChangeDecoTab() => Open(TabType.Deco);

    public void OnPrev() => Step(CanMovePrev, -1);

    public void OnNext() => Step(CanMoveNext, 1);

    public virtual void OnBtnUpgrade()
    {
        Building.Upgrade();
        Cheer.Over(icon);
        RefreshUpgradeTab();
    }

    /// <summary>The player looks at one of the looks.</summary>
    public void OnClickCell(int shapeId)
    {
        _selectedShapeId = shapeId;
        DisplayInfo();
        RefreshCellSelected();
        ButtonAnimationUtil.ButtonAnimation(icon);
        ScreenSound.Tab();
    }

    /// <summary>What a level is good for, in a few characters.</summary>
    protected abstract string WorthAt(int level);

    protected virtual void RefreshUpgradeTab()
    {
        levels.Show(Building.Level, WorthAt);
        upgradeBtnImage.Gold = Building.NextLevelPrice;
        upgradeBtnImage.ShowIfAffordable();
    }

    /// <summary>Title and picture, for a page on which the look is chosen or not.</summary>
    protected virtual (string Title, string Picture) FaceOf(ShapeInfo look) => (look.ShapeTitleText, look.ShapeIconName);

    protected override void OnShow()
    {
        base.OnShow();
        KitchenIslandSkinUtil.OnChangeSkin += OnSkinChangedAction;
    }

    protected override void OnHide()
    {
        base.OnHide();
        KitchenIslandSkinUtil.OnChangeSkin -= OnSkinChangedAction;
    }

    protected void RefreshDecoTab(int changedId)
    {
        if (changedId == Building.Id) SpawnAllDecoSlot();
    }

    private void RefreshCellSelected()
    {
        foreach (var slot in contentView.Children.Cast<KitchenIslandSkinSlot>()) slot.RefreshSelectedUI(_selectedShapeId);
    }

    private void Open(TabType tab)
    {
        latestTab = tab;
        tabs.Set(tab);
        if (tab == TabType.Level) RefreshUpgradeTab();
        _selectedShapeId = Building.Shape;
        if (tab == TabType.Deco) SpawnAllDecoSlot();
        DisplayInfo();
    }

    private void DisplayInfo()
    {
        if (ShapeUtil.GetShapeData(_selectedShapeId) is not { } look) return;
        var (title, picture) = FaceOf(look);
        card.Title = title;
        icon.Address = picture;
        // One that is owned counts, whichever is in use.
        var isGranted = !string.IsNullOrEmpty(look.AbilityId) && UserData.Skin.HasSkin(look.ShapeId);
        textAbilityDesc.SetCatText(KitchenIslandSkinUtil.GetSkinAbilityString(look).Ticked(isGranted));
    }

    private void Step(bool canMove, int by)
    {
        if (!canMove) return;
        Init(Building.Id + by, TabType.Level);
        ButtonAnimationUtil.ButtonAnimation(icon);
        if (Building.OnStreet is { } place) MainCameraController.Instance?.CameraMoveInversePosition(place, 0.2f).Forget();
    }

    private Building Neighbour(int by) => Building.Of(Type, Building.Id + by);

    private void OnSkinChangedAction() => SkinChangedDirecting().Forget();

    /// <summary>The player sees what was just put on, up close.</summary>
    private async Task SkinChangedDirecting()
    {
        await Popup.HideAsync();
        if (Building.OnStreet is { } place && MainCameraController.Instance is { } camera) await camera.ShowClosely(place);
        G.Msg.Publish(new OnPauseFollowCamera(true));
    }
}
