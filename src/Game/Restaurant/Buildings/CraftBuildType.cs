namespace LadleLane.Game;

public enum CraftBuildType
{
    UNKNOWN,
    TABLE,
    COOK,
    DECO,
}
