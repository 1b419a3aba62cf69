namespace LadleLane.Game;

/// <summary>A scene that has been read and waits to be woken.</summary>
public sealed class SceneInstance
{
    private readonly string name;
    private readonly LoadSceneMode mode;

    public SceneInstance(string name, LoadSceneMode mode)
    {
        this.name = name;
        this.mode = mode;
        _ = Assets.Load<SceneTemplate>(name) ?? throw new FileNotFoundException($"There is no scene '{name}'");
    }

    public Task ActivateAsync() => AssetAddressUtil.LoadScene(name, mode).AsTask();
}
