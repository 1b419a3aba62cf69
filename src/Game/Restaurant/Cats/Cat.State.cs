namespace LadleLane.Game;

/// <summary>What the cat is about, and how that looks.</summary>
public sealed partial class Cat
{
    public CatState catState;
    public Animator? anim;

    /// <summary>Shown while free staff rests.</summary>
    public SceneObject? fxWaitEffect;

    /// <summary>Developers can make everybody run.</summary>
    public bool applyMoveSpeedUpBuff;

    private CatState shownState = CatState.NO_TARGET;

    public void SetState(CatState state) => catState = state;

    /// <summary>Looks once a frame, so that states which only pass through are never seen.</summary>
    private void ShowState()
    {
        if (shownState == catState) return;
        shownState = catState;
        if (anim is null) return;
        fxWaitEffect?.SetActive(catState == CatState.WAIT_NO_CUSTOMER);
        if (AnimationOf(catState) is { } animation) AnimationUtil.SetCatAnimation(anim, animation);
        if (catState == CatState.GOWING_WAITTING_LINE) GlideToTarget();
    }

    private string? AnimationOf(CatState state) => state switch
    {
        CatState.NO_TARGET => "Idle1",
        CatState.GOWING_WAITTING_LINE or CatState.GOWING_TABLE => applyMoveSpeedUpBuff ? "Run_Standard" : "Walk_Standard",
        CatState.WAIT or CatState.WAIT_FOR_LINE => "Idle2",
        CatState.WAIT_NO_CUSTOMER => anim!.State is "Idle3" or "Idle4" ? null : Chance.Range(1, 3) == 1 ? "Idle3" : "Idle4",
        CatState.WALK_WITH_FOOD or CatState.RUN_WITH_FOOD => applyMoveSpeedUpBuff ? "Run_With_Food" : "Walk_With_Food",
        _ => null,
    };

    private void GlideToTarget()
    {
        Tween.Kill(Object);
        if (target is not { } point || ai!.MaxSpeed <= 0) return;
        Object.TweenLocalPosition(point, Vector3.Distance(Object.LocalPosition, point) / ai.MaxSpeed)
            .Done(() => catState = catState == CatState.GOWING_WAITTING_LINE ? CatState.WAIT : catState);
    }
}
