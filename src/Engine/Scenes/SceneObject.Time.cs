namespace LadleLane.Engine;

/// <summary>A branch of the scene can stand still while all others go on, as a small game does while it asks something.</summary>
public partial class SceneObject
{
    private Hold? stopped;

    public bool StandsStill => stopped is { IsTaken: true } || Parent is { StandsStill: true };

    /// <summary>How much scaled time passes here in this frame.</summary>
    public float Delta => StandsStill ? 0 : Clocks.Delta;

    /// <summary>It stands still, with all below it, until everybody who stopped it has disposed what this gives back.</summary>
    public IDisposable Stop() => (stopped ??= new Hold()).Take();
}
