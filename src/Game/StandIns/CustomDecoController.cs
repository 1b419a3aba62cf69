namespace LadleLane.Game;

/// <summary>Stands in until the street has places for decorations.</summary>
public sealed class CustomDecoController : SceneSingletonCanDestroy<CustomDecoController>
{
    public List<CustomDeco> GetCustomDecoListByType(CustomDecoAreaType type) => [];

    public List<CustomDeco> GetCustomDecoSpecialType() => [];
}

public sealed class CustomDeco : Behaviour
{
    public bool IsEmptyDeco => true;
}
