namespace LadleLane.Game;

/// <summary>A cooking station or a table: what the player builds, makes better with gold and dresses in looks.</summary>
public abstract record Building(int Id)
{
    public static Building Of(CraftBuildType type, int id) => type switch
    {
        CraftBuildType.TABLE => new TableBuilding(id),
        CraftBuildType.COOK => new StationBuilding(id),
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, "it can't be dressed"),
    };

    public abstract CraftBuildType Type { get; }

    /// <summary>There is one of that id, and it belongs to the player.</summary>
    public abstract bool IsOwned { get; }

    public abstract int Level { get; }

    public abstract double NextLevelPrice { get; }

    /// <summary>The look that it wears; 0 before it is built.</summary>
    public abstract int Shape { get; }

    /// <summary>Every look that it could wear.</summary>
    public abstract int[] Shapes { get; }

    /// <summary>Where it stands; none while its part of the street is closed.</summary>
    public abstract SceneObject? OnStreet { get; }

    public abstract StatusCode CanUpgrade { get; }

    public abstract void Upgrade();

    public abstract void BuyShape(int shapeId);

    /// <summary>The same without a price.</summary>
    public abstract void TakeShape(int shapeId);

    public abstract void Wear(int shapeId);
}
