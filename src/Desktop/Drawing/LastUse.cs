namespace LadleLane.Desktop;

/// <summary>When a surface was drawn into. It waits a little for the next picture, because making one takes longer than drawing into it.</summary>
internal readonly record struct LastUse(double Second)
{
    private const double Patience = 3;

    public static LastUse Now => new(Clocks.Real);

    public bool IsLongAgo => Math.Abs(Clocks.Real - Second) >= Patience;
}
