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

public sealed class GoldChangeEffectText : Behaviour
{
    public static readonly ObjectTemplate Template = new("Gold Gain", () =>
    {
        var text = new Label("Gold Gain")
        {
            Anchor = Anchor.Bottom,
            LetterSize = 38,
            Colour = Tone.Of("honey"),
            Edge = Tone.Ink,
            Wraps = false,
        };
        text.AddBehaviour(new GoldChangeEffectText { text = text });
        return text;
    });

    private const float Time = 1;

    private static readonly Vector2 start = new(0, 34), end = new(0, 78);

    public Label? text;

    public async Task Show(double d, Vector2 aside = default)
    {
        if (text is not null)
        {
            text.Text = $"+{TextUtil.ToCurrencyString(d)}";
            text.Offset = start + aside;
            text.Alpha = 1;
            text.TweenOffset(end + aside, Time).Unscaled();
            text.Fade(0, Time).Ease(Ease.InCubic).Unscaled();
        }
        await Wait.Unscaled(Time, Alive);
        Pool.Despawn(Object);
    }

    /// <summary>Two numbers over one another can't be read.</summary>
    public void MakeWay()
    {
        if (text is null) return;
        Tween.Kill(text);
        text.Alpha = 0;
    }
}
