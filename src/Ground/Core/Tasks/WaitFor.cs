/*
 * Names fixed pauses and hands each to Wait. A property calls Wait anew at each read, and a
 * ValueTask is meant to be awaited once, so read the property again instead of keeping its value.
 */
namespace LadleLane.Game;

/// <summary>The usual pauses of a scripted moment, by name: <c>await WaitFor.Sec_0_25</c>.</summary>
public static class WaitFor
{
    public static ValueTask FixedStep => Wait.Seconds(0.02);
    public static ValueTask EndOfFrame => Wait.Frames();
    /// <summary>
    /// Goes through Wait.Real, as the ticks of TimeUtil do, and not through Wait.Seconds like its
    /// neighbours.
    /// </summary>
    public static ValueTask RealSec_1_0 => Wait.Real(1);
    public static ValueTask Sec_0_1 => Wait.Seconds(0.1);
    public static ValueTask Sec_0_2 => Wait.Seconds(0.2);
    /// <summary>
    /// The second underscore stands for the decimal point: 0_25 is 0.25 seconds.
    /// </summary>
    public static ValueTask Sec_0_25 => Wait.Seconds(0.25);
    public static ValueTask Sec_0_3 => Wait.Seconds(0.3);
    public static ValueTask Sec_0_35 => Wait.Seconds(0.35);
    public static ValueTask Sec_1_0 => Wait.Seconds(1);
    public static ValueTask Sec_1_25 => Wait.Seconds(1.25);
    public static ValueTask Sec_1_5 => Wait.Seconds(1.5);
    public static ValueTask Sec_2_0 => Wait.Seconds(2);
    public static ValueTask Sec_2_5 => Wait.Seconds(2.5);
    public static ValueTask Sec_3_0 => Wait.Seconds(3);
    public static ValueTask Sec_4_0 => Wait.Seconds(4);
    public static ValueTask Sec_5_0 => Wait.Seconds(5);
    public static ValueTask Sec_6_0 => Wait.Seconds(6);
    public static ValueTask Sec_7_0 => Wait.Seconds(7);
    public static ValueTask Sec_10_0 => Wait.Seconds(10);
    public static ValueTask Sec_15_0 => Wait.Seconds(15);
}
