namespace LadleLane.Game;

/// <summary>A behaviour with a helper that knows whose it is.</summary>
public sealed class NestedClassForm : Behaviour
{
    public NestedClassForm() => Class = new NestedClass(this);

    public NestedClass Class { get; }

    public sealed record NestedClass(NestedClassForm parent);
}
