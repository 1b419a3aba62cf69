namespace LadleLane.Engine;

/// <summary>What new scene objects are made from: a file of the assets, or a piece of code.</summary>
public sealed class ObjectTemplate(string name, Func<SceneObject> create)
{
    public string Name => name;

    public SceneObject Create() => create();
}

/// <summary>A whole scene as it is laid out in its file.</summary>
public sealed record SceneTemplate(ObjectTemplate Root);
