namespace LadleLane.Game;

/// <summary>Marks an object that a tutorial can point at.</summary>
public sealed class TutorialObjectPath : Behaviour
{
    public string path = "";
}

/// <summary>The tutorial's step with the coins of a guest is done.</summary>
public readonly record struct OnCustomerSequenceComplete;

/// <summary>The tutorial's step with the quick upgrades is done.</summary>
public readonly record struct OnAutoUpgradeSequenceComplete;
