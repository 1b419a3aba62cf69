namespace LadleLane.Engine;

/// <summary>What can be seen on one stage. On an object, it keeps everything below that object off the world's own.</summary>
public sealed class StageContents : Behaviour
{
    public List<ModelView> Models { get; } = [];
    public List<Shadow> Shadows { get; } = [];
    public List<Particles> Particles { get; } = [];
}
