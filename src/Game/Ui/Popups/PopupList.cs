namespace LadleLane.Game;

/// <summary>On the class of a popup: the name that opens it.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public sealed class PopupAttribute(string name) : Attribute
{
    public string Name => name;
}

/// <summary>On the class of a popup that opens at once, so that it can speak about a load that failed.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public sealed class InstantPopupAttribute(string name) : Attribute
{
    public string Name => name;
}

/// <summary>Every popup of the game by its name, with the class that shows it.</summary>
public static class PopupList
{
    public static IReadOnlyDictionary<string, Func<Type>> AtHand { get; } = Tagged<InstantPopupAttribute>.ClassesByText();

    public static IReadOnlyDictionary<string, Func<Type>> Loaded { get; } = Tagged<PopupAttribute>.ClassesByText();
}
