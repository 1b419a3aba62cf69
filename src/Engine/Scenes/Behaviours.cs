using System.Reflection;

namespace LadleLane.Engine;

/// <summary>The running behaviours, in the order in which they were enabled.</summary>
internal static class Behaviours
{
    private static readonly List<Behaviour> starting = [];
    private static readonly List<Behaviour> updating = [];
    private static readonly List<Behaviour> lateUpdating = [];
    private static readonly Dictionary<Type, (bool Update, bool Late)> hooks = [];

    public static void Add(Behaviour behaviour)
    {
        var (update, late) = HooksOf(behaviour.GetType());
        if (!behaviour.HasStarted) starting.Add(behaviour);
        if (update && !updating.Contains(behaviour)) updating.Add(behaviour);
        if (late && !lateUpdating.Contains(behaviour)) lateUpdating.Add(behaviour);
    }

    public static void Update()
    {
        StartNew();
        var someStopped = false;
        for (int i = 0, count = updating.Count; i < count; i++)
            if (updating[i].IsRunning) updating[i].RunUpdate();
            else someStopped = true;
        if (someStopped) updating.RemoveAll(static behaviour => !behaviour.IsRunning);
    }

    public static void LateUpdate()
    {
        var someStopped = false;
        for (int i = 0, count = lateUpdating.Count; i < count; i++)
            if (lateUpdating[i].IsRunning) lateUpdating[i].RunLateUpdate();
            else someStopped = true;
        if (someStopped) lateUpdating.RemoveAll(static behaviour => !behaviour.IsRunning);
    }

    public static void Reset()
    {
        starting.Clear();
        updating.Clear();
        lateUpdating.Clear();
    }

    private static void StartNew()
    {
        for (var i = 0; i < starting.Count; i++)
            if (starting[i].IsRunning) starting[i].RunStart();
        starting.Clear();
    }

    private static (bool, bool) HooksOf(Type type)
    {
        if (!hooks.TryGetValue(type, out var found))
            hooks[type] = found = (Overrides(type, "Update"), Overrides(type, "LateUpdate"));
        return found;
    }

    private static bool Overrides(Type type, string hook) =>
        type.GetMethod(hook, BindingFlags.Instance | BindingFlags.NonPublic, [])
            ?.DeclaringType != typeof(Behaviour);
}
