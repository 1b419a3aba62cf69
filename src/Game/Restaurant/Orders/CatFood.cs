namespace LadleLane.Game;

/// <summary>A dish, a snack, a cook's prop, or the coin that tells what was paid: a small thing with a price on it.</summary>
public sealed partial class CatFood : Behaviour
{
    private bool _isPerfectFood;
    private SceneObject? _perfectFoodEffect;

    public PriceTag? text;

    /// <summary>What a guest at a table eats it with.</summary>
    public string cutlery = "Prop_Chopsticks";

    /// <summary>Lets the price float up; not every thing has one.</summary>
    public FloatUp? _tweenAnimation;

    public void Setting(double d, bool isPerfectFood)
    {
        MakeWhole();
        _isPerfectFood = isPerfectFood;
        if (text is not null) text.Text = TextUtil.ToCurrencyString(d);
        PlayTween();
        if (isPerfectFood && EffectController.GetPerfectFoodEffect is { } sparkle) _perfectFoodEffect = Pool.Spawn(sparkle, Object);
    }

    /// <summary>A dish comes without a label. The one it gets here goes again after a moment.</summary>
    public void ShowPriceLabel()
    {
        text ??= Props.Make("DishPrice", Object).Get<PriceTag>();
        _tweenAnimation ??= text?.Object.Get<FloatUp>();
        text?.Object.SetActive(true);
    }

    public void PlayTween() => _tweenAnimation?.Play();

    public void Active(bool isOn)
    {
        text?.Object.SetActive(isOn);
        if (isOn) PlayTween();
    }

    public void DeSpawn()
    {
        if (_isPerfectFood && _perfectFoodEffect is { } sparkle) Pool.Despawn(sparkle);
        _perfectFoodEffect = null;
        Pool.Despawn(Object);
    }

    /// <summary>A cat has only a round patch under its feet, so the shadow of what it carries would travel beside it alone.</summary>
    protected override void Awake()
    {
        foreach (var view in Object.GetAll<ModelView>()) view.CastsShadow = false;
    }
}
