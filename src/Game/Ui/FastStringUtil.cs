namespace LadleLane.Game;

/// <summary>Rolls a label from one number to another.</summary>
public static class FastStringUtil
{
    public static Tween DOTextDoubleWithSb(
        Label label, double initialValue, double finalValue, float duration, Func<double, string> convertor) =>
        label.Roll(initialValue, finalValue, duration, convertor);

    /// <summary>As currencies are written, unless told otherwise.</summary>
    public static Tween DOTextIntWithSb(
        Label label, int initialValue, int finalValue, float duration, Func<int, string>? convertor = null) =>
        label.Roll(initialValue, finalValue, duration, value => convertor?.Invoke((int)value) ?? TextUtil.ToCurrencyString((int)value));
}
