namespace LadleLane.Game;

/// <summary>A bowl: it is filled from a pot, gets its toppings, and goes to a guest or into the trash can.</summary>
public sealed class CookedRamenSlot : RamenStation
{
    private static readonly RamenTopping[] toppings = Enum.GetValues<RamenTopping>();

    public SceneObject noodles = null!;

    public RamenMiniGameFood RamenMenu { get; private set; }

    public override string? GarbageSprite => RamenMenu.IsRamen ? RamenMenu.GetMenuSprite() : null;

    public override void Init()
    {
        RamenMenu = default;
        noodles.SetActive(false);
        foreach (var topping in toppings) LookOf(topping).SetActive(false);
    }

    public void MakeRamenFood(Vector3 from)
    {
        RamenMenu = new RamenMiniGameFood(RamenMiniGameFoodType.RAMEN_BASIC);
        noodles.TossFrom(from);
    }

    public void Add(RamenTopping topping, Vector3 from)
    {
        RamenMenu = RamenMenu.With(topping);
        LookOf(topping).TossFrom(from);
    }

    protected override void OnClick()
    {
        if (!RamenMenu.IsRamen || !Play.GeustMenuServing(RamenMenu.Type, Object.Position)) return;
        Init();
        SoundController.PlaySfx(eSFX.ramen_complete, true);
    }

    private SceneObject LookOf(RamenTopping topping) => Object.Find(topping.ToString())!;
}
