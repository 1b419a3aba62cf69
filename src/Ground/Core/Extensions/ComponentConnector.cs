namespace LadleLane.Game;

/// <summary>Marks an object whose script an editing tool may wire up. The running game leaves the marks alone.</summary>
public sealed class ComponentConnector : Behaviour
{
    public const float Interval = 0.1f;

    public bool showNotExistLog = true;
}

/// <summary>The field is to hold the child of that name, or of its own name.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ComponentConnectAttribute(string? name, bool inChildren = false) : Attribute
{
    public ComponentConnectAttribute() : this(null, inChildren: true) { }

    public string? name { get; set; } = name;

    public bool inChildren { get; } = inChildren;
}

/// <summary>The method is to answer the button of that name.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class OnClickAttribute(string name, bool inChildren = false) : Attribute
{
    public string name { get; } = name;

    public bool inChildren { get; } = inChildren;
}
