namespace LadleLane.Game;

/// <summary>A tray of char siu, eggs or fried shrimps.</summary>
public sealed class ToppingModule : RamenStation
{
    public RamenTopping topping;

    protected override void OnClick()
    {
        Play.OnClickTopping(topping, Object.Position);
        SoundController.PlaySfx(eSFX.ramen_topping, true);
    }
}
