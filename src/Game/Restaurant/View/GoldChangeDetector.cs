namespace LadleLane.Game;

/// <summary>Lets every gain of gold float up as a number.</summary>
public sealed class GoldChangeDetector : Behaviour
{
    private double? latestValue;

    public ObjectTemplate? _effectText;

    protected override void OnEnabled() => latestValue = null;

    protected override void Update()
    {
        if (!UserData._isLoaded) return;
        var gold = UserData.Info.Gold;
        if (gold > latestValue && _effectText is not null)
            Pool.Spawn(_effectText, Object).Get<GoldChangeEffectText>()?.Show(gold - latestValue.Value).Forget();
        latestValue = gold;
    }
}

public sealed class GoldChangeEffectText : Behaviour
{
    public WorldText? text;

    public async Task Show(double d)
    {
        if (text is not null) text.Text = TextUtil.ToCurrencyString(d);
        await Wait.Unscaled(1, Alive);
        Pool.Despawn(Object);
    }
}
