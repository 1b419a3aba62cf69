namespace LadleLane.Game;

/// <summary>A tray of toppings. It is heard also when no bowl takes one.</summary>
public abstract class ToppingModule : RamenStation
{
    protected static void Take(Action putOnABowl)
    {
        putOnABowl();
        SoundController.PlaySfx(eSFX.ramen_topping, true);
    }
}

public sealed class CharCiuToppingModule : ToppingModule
{
    public void OnClickCharCiu() => Take(Play.OnClickCharCiu);

    protected override void Bind(Button spot) => spot.Clicked += OnClickCharCiu;
}

public sealed class EggToppingModule : ToppingModule
{
    public void OnClickEgg() => Take(Play.OnClickEgg);

    protected override void Bind(Button spot) => spot.Clicked += OnClickEgg;
}

public sealed class ShirimpToppingModule : ToppingModule
{
    public void OnClickShirimp() => Take(Play.OnClickShrimpFried);

    protected override void Bind(Button spot) => spot.Clicked += OnClickShirimp;
}
