namespace LadleLane.Game;

/// <summary>A bowl: it is filled from a pot, gets its toppings, and goes to a guest or into the trash can.</summary>
public sealed class CookedRamenSlot : RamenStation
{
    public SceneObject noodles = null!, charCiu = null!, egg = null!, shrimpFried = null!;

    public RamenMiniGameFood RamenMenu { get; private set; }

    public override string? GarbageSprite => RamenMenu.IsRamen ? RamenMenu.GetMenuSprite() : null;

    public override void Init()
    {
        RamenMenu = RamenMiniGameFood.RamenBasicInit();
        noodles.ActiveSelf = charCiu.ActiveSelf = egg.ActiveSelf = shrimpFried.ActiveSelf = false;
    }

    public void MakeRamenFood(Vector3 from) => Become(new RamenMiniGameFood(RamenMiniGameFoodType.RAMEN_BASIC), noodles, from);

    public void AddCharCiu(Vector3 from) => Become(RamenMenu.AddCharCiu(), charCiu, from);

    public void AddEgg(Vector3 from) => Become(RamenMenu.AddEgg(), egg, from);

    public void AddShrimpFried(Vector3 from) => Become(RamenMenu.AddShrimpFried(), shrimpFried, from);

    public void OnClickCookedRamenSlot()
    {
        if (RamenMenu.IsRamen && Play.GeustMenuServing(RamenMenu.Type, Object.Position)) OnServed();
        else Refuse();
    }

    protected override void Bind(Button spot) => spot.Clicked += OnClickCookedRamenSlot;

    private void OnServed()
    {
        Init();
        SoundController.PlaySfx(eSFX.ramen_complete, true);
    }

    private void Become(RamenMiniGameFood dish, SceneObject added, Vector3 from)
    {
        RamenMenu = dish;
        added.TossFrom(from);
    }
}
