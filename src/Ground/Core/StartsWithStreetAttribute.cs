namespace LadleLane.Game;

/// <summary>The steps of the street's start in which features take part.</summary>
public enum StreetStep { OwnerCat, Store, Features }

/// <summary>On the static method by which a feature starts with the street. A smaller turn comes first.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class StartsWithStreetAttribute(StreetStep step, int turn = 0) : Attribute
{
    public StreetStep Step => step;

    public int Turn => turn;

    /// <summary>Those whose turn comes later build on it.</summary>
    public bool IsAwaited { get; set; }
}
