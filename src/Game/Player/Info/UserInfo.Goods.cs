namespace LadleLane.Game;

public sealed partial class UserInfo
{
    public event VoidDelegate? OnChangedGold;

    /// <summary>The new number of gems.</summary>
    public event DoubleDelegate? OnChangedDia;

    public event VoidDelegate? OnChangedRecipePoint;
    public event VoidDelegate? OnChangedFishingPoint;
    public event VoidDelegate? OnChangedCatLeaf;
    public event VoidDelegate? OnChangedLuckyCatGold;

    public double Gold
    {
        get => data.gold;
        set => Change(ref data.gold, Finite(NotNegative(value), data.gold), OnChangedGold);
    }

    public long Gem
    {
        get => data.gem;
        set
        {
            data.gem = NotNegative(value);
            OnChangedDia.Raise(value);
        }
    }

    public double RecipePoint
    {
        get => data.recipePoint;
        set => Change(ref data.recipePoint, Finite(NotNegative(value), data.recipePoint), OnChangedRecipePoint);
    }

    public long FishingPoint
    {
        get => data.fishingPoint;
        set => Change(ref data.fishingPoint, NotNegative(value), OnChangedFishingPoint);
    }

    /// <summary>May fall below 0: whoever takes leaves looks first.</summary>
    public long CatLeaf
    {
        get => data.catLeaf;
        set => Change(ref data.catLeaf, value, OnChangedCatLeaf);
    }

    public double LuckyCatGold
    {
        get => data.luckyCatGold;
        set => Change(ref data.luckyCatGold, Finite(value, data.luckyCatGold), OnChangedLuckyCatGold);
    }

    private static T NotNegative<T>(T value) where T : System.Numerics.INumber<T> =>
        value < T.Zero ? throw new ArgumentOutOfRangeException(null, $"value <= 0 (value : ${value})") : value;

    /// <summary>Riches end at the largest number there is; beyond it they could be neither counted nor saved.</summary>
    private static double Finite(double value, double current) =>
        double.IsNaN(value) ? current : Math.Clamp(value, double.MinValue, double.MaxValue);
}
