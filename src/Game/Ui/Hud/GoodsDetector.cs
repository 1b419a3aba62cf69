namespace LadleLane.Game;

/// <summary>Keeps a counter at what the player owns, and rolls it there.</summary>
public sealed class GoodsDetector : Behaviour
{
    private const float RollTime = 0.25f;

    private double latestValue;

    public GoodsType goodsType { get; set; }

    public Label? text { get; set; }

    /// <summary>In thousands, millions and so on.</summary>
    public static string Convertor(double value) => TextUtil.ToCurrencyString(value);

    /// <summary>One by one.</summary>
    public static string Convertor_Gem(double value) => TextUtil.ToComma((decimal)Math.Truncate(value));

    protected override void Update()
    {
        if (!UserData._isLoaded || text is null) return;
        var value = ValueOf(goodsType);
        if (value != latestValue || text.Text == "") Roll(value);
    }

    private void Roll(double value)
    {
        Func<double, string> write = goodsType == GoodsType.Dia ? Convertor_Gem : Convertor;
        Tween.Kill(text!);
        FastStringUtil.DOTextDoubleWithSb(text!, latestValue, value, RollTime, write).Unscaled();
        text!.Text = write(latestValue);
        latestValue = value;
    }

    public static double ValueOf(GoodsType type) => type switch
    {
        GoodsType.CatPoint => UserData.Info.CatPoint,
        GoodsType.Gold => UserData.Info.Gold,
        GoodsType.Dia => UserData.Info.Gem,
        GoodsType.RecipePoint => UserData.Info.RecipePoint,
        GoodsType.FishingPoint => UserData.Info.FishingPoint,
        GoodsType.CatLeaf => UserData.Info.CatLeaf,
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, "there is no counter for it"),
    };
}

/// <summary>Shows a counter only to those who have something to count.</summary>
public sealed class ShownWhenOwned(params GoodsDetector[] counters) : Behaviour
{
    protected override void Update()
    {
        foreach (var counter in counters) counter.Object.SetActive(UserData._isLoaded && GoodsDetector.ValueOf(counter.goodsType) > 0);
    }
}
