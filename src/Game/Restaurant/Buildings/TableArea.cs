namespace LadleLane.Game;

/// <summary>A seat at a table, with the points through which a guest sits down and gets up.</summary>
public sealed class TableArea : Behaviour
{
    public bool isBusy;
    public Animator? craftAnimator;

    /// <summary>The chair that slides when somebody sits down.</summary>
    public required SceneObject chairAni;
    public SceneObject? chairModel;
    public required SceneObject foodPoint;

    /// <summary>Where a server stands; the first is used.</summary>
    public required List<SceneObject> serverPoints;

    public required SceneObject SitStepA_CatMovePoint;
    public required SceneObject SitStepB_CatMovePoint;
    public required SceneObject SitStepB_ChairMovePoint;
    public required SceneObject SitStepC_CatMovePoint;
    public required SceneObject SitStepD_CatChairMovePoint;
    public required SceneObject StandStepE_CatChairMovePoint;
    public required SceneObject StandStepF_CatMovePoint;
    public required SceneObject StandStepG_ChairMovePoint;

    public Cat? myTableCat;

    /// <summary>The coins that a guest may leave here.</summary>
    public CatFoodGold? catFoodGold;

    public bool IsFree => !isBusy && myTableCat is null;

    /// <summary>Somebody sits here. A seat is busy long before that, while its guest is on the way.</summary>
    public bool HasGuest => myTableCat is { target: null };

    public void ActiveBuildAnimator(bool isActive)
    {
        if (craftAnimator is not null) craftAnimator.Enabled = isActive;
    }

    protected override void Start()
    {
        if (EffectController.GetCatFoodGold is not { } template) return;
        catFoodGold = Pool.Spawn(template, foodPoint).AddOrGetComponent<CatFoodGold>();
        catFoodGold.SetParentTableArea(this);
        catFoodGold.Show(false);
    }
}
