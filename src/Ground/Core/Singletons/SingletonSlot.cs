namespace LadleLane.Game;

/// <summary>Remembers how to empty the slot of each singleton class, so that all can be emptied at once.</summary>
public static class SingletonSlots
{
    private static readonly List<Action> empty = [];

    [FreshStart]
    public static void Reset()
    {
        foreach (var slot in empty) slot();
        empty.Clear();
    }

    internal static void Filled(Action emptyAgain) => empty.Add(emptyAgain);
}

/// <summary>Holds the one instance of a class; one whose object was destroyed counts as none.</summary>
internal static class SingletonSlot<T> where T : Behaviour
{
    private static T? held;

    public static T? Live => held is { Object.IsDestroyed: false } ? held : null;

    public static void Set(T? instance)
    {
        if (held is null) SingletonSlots.Filled(static () => held = null);
        held = instance;
    }
}
