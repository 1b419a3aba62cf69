namespace LadleLane.Game;

/// <summary>Stands in until a video can boost the gold.</summary>
public static class AdsGoldBuff
{
    public static double TotalBuffAmount => 0;

    public static TimeSpan GetRemainBuffTime() => TimeSpan.Zero;
}
