using System.Globalization;

namespace LadleLane.Game;

/// <summary>The presents of one step of the pass, side by side.</summary>
public sealed class PassRewards : Row
{
    private readonly float side;
    private UPassData? shown;

    public PassRewards(float side) : base("rewards")
    {
        this.side = side;
        Fit = true;
        Gap = 14;
    }

    public void Show(UPassData step)
    {
        if (step == shown) return;
        shown = step;
        foreach (var tile in Children.ToArray()) tile.Destroy();
        foreach (var (icon, amount) in step.listDisplayReward) Add(new GoodsTile("reward", side)).Init(icon, Write(amount));
    }

    /// <param name="amount">A number, the id of a text, or nothing.</param>
    private static string Write(string amount) => int.TryParse(amount, CultureInfo.InvariantCulture, out var number)
        ? TextUtil.ToCurrencyString(number)
        : TextUtil.GetLocalizingText(amount);
}
