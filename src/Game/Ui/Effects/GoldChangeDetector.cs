namespace LadleLane.Game;

/// <summary>Lets every gain of gold slide out under the counter as a number.</summary>
public sealed class GoldChangeDetector : Behaviour
{
    private double? latestValue;
    private GoldChangeEffectText? newest;

    public ObjectTemplate? _effectText = GoldChangeEffectText.Template;

    /// <summary>The row of counters under this one: while any of them shows, the numbers keep clear of it.</summary>
    public SceneObject? RowBelow { get; init; }

    private Vector2 Aside => RowBelow?.Children.Any(counter => counter.ActiveSelf) == true ? new Vector2(130, 116) : Vector2.Zero;

    protected override void OnEnabled() => latestValue = null;

    protected override void Update()
    {
        if (!UserData._isLoaded) return;
        var gold = UserData.Info.Gold;
        if (gold > latestValue) ShowGain(gold - latestValue.Value);
        latestValue = gold;
    }

    private void ShowGain(double gain)
    {
        if (_effectText is null) return;
        newest?.MakeWay();
        newest = Pool.Spawn(_effectText, Object).Get<GoldChangeEffectText>();
        newest?.Show(gain, Aside).Forget();
    }
}
