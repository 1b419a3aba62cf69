namespace LadleLane.Game;

/// <summary>Marks an object that a tutorial can point at.</summary>
public sealed class TutorialObjectPath : Behaviour
{
    public string path = "";
}

/// <summary>Marks a piece of a screen whose coming or going a tutorial can wait for, as if it were a popup.</summary>
public sealed class TutorialPopupPath : Behaviour
{
    public string path = "";
}

public static class TutorialMarkers
{
    /// <summary>Gives it the name that tutorial steps know it by, in place of an earlier one. Empty takes the name away.</summary>
    public static T Mark<T>(this T thing, string path) where T : SceneObject
    {
        thing.AddOrGetComponent<TutorialObjectPath>().path = path;
        return thing;
    }
}

/// <summary>The tutorial's step with the coins of a guest is done.</summary>
public readonly record struct OnCustomerSequenceComplete;

/// <summary>The tutorial's step with the quick upgrades is done.</summary>
public readonly record struct OnAutoUpgradeSequenceComplete;

/// <summary>The owner cat has put on what the tutorial asked for.</summary>
public readonly record struct OnBelongingsComplete;
