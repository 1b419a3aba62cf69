namespace LadleLane.Game;

/// <summary>Where the cats appear that don't come up the line.</summary>
public sealed class SpawnPointController : SceneSingletonPersistent<SpawnPointController>
{
    public SceneObject? SpawnMainChefPos;
    public SceneObject? SpawnThinCatPos;
    public SceneObject? SpawnFatCatPos;

    public static SceneObject? GetSpawnMainChefPos => Instance?.SpawnMainChefPos;
    public static SceneObject? GetSpawnThinCatPos => Instance?.SpawnThinCatPos;
    public static SceneObject? GetSpawnFatCatPos => Instance?.SpawnFatCatPos;
}
