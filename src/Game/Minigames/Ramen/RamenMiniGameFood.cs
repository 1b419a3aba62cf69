using static LadleLane.Game.RamenMiniGameFoodType;

namespace LadleLane.Game;

[Flags]
public enum RamenTopping { CharCiu = 1, Egg = 2, ShrimpFried = 4 }

/// <summary>A bowl or a cup. The number of a ramen, less one, is the set of its toppings.</summary>
public readonly record struct RamenMiniGameFood(RamenMiniGameFoodType Type)
{
    private static readonly string[] bowls = ["Ramen2", "Ramen3", "Ramen4", "Ramen6", "Ramen5", "Ramen7", "Ramen8", "Ramen9"];

    public bool IsRamen => Type is >= RAMEN_BASIC and < RAMEN_END;

    /// <summary>Whether the shop has such a dish at all.</summary>
    public bool IsServed => IsRamen || Type is ICE_TEA or GREEN_TEA;

    /// <summary>The object file that shows it; an empty bowl for no dish.</summary>
    public string Model => Type switch
    {
        ICE_TEA => "IceTeaCup",
        GREEN_TEA => "GreenTea_2",
        _ => IsRamen ? bowls[(int)Toppings] : "Ramen1",
    };

    public string GetMenuSprite() => "Photo_" + Model;

    private RamenTopping Toppings => (RamenTopping)(Type - 1);

    public bool Has(RamenTopping topping) => IsRamen && Toppings.HasFlag(topping);

    public bool Lacks(RamenTopping topping) => IsRamen && !Has(topping);

    /// <summary>What an empty bowl holds.</summary>
    public static RamenMiniGameFood RamenBasicInit() => new(NONE);

    public RamenMiniGameFood AddCharCiu() => With(RamenTopping.CharCiu);

    public RamenMiniGameFood AddEgg() => With(RamenTopping.Egg);

    public RamenMiniGameFood AddShrimpFried() => With(RamenTopping.ShrimpFried);

    public float GetMenuPrice() => Type switch
    {
        ICE_TEA => Cost("ramen_Juice_cost"),
        GREEN_TEA => Cost("ramen_greentea_cost"),
        _ when IsRamen => Cost("ramen_ramen_cost")
            + (Has(RamenTopping.CharCiu) ? Cost("ramen_charsiu_cost") : 0)
            + (Has(RamenTopping.Egg) ? Cost("ramen_egg_cost") : 0)
            + (Has(RamenTopping.ShrimpFried) ? Cost("ramen_shrimp_cost") : 0),
        _ => 0,
    };

    private RamenMiniGameFood With(RamenTopping topping) => Lacks(topping) ? new RamenMiniGameFood(Type + (int)topping) : this;

    private static float Cost(string key) => RamemMiniGameUtil.GetDefalutValueFloat(key);
}
