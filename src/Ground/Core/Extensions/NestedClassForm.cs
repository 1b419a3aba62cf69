namespace LadleLane.Game;

/// <summary>A behaviour with a nested helper that refers back to it.</summary>
public sealed class NestedClassForm : Behaviour
{
    public NestedClassForm() => Class = new NestedClass(this);

    public NestedClass Class { get; }

    public sealed record NestedClass(NestedClassForm parent);
}
