using System.Reflection;

namespace LadleLane.Engine;

/// <summary>Finds behaviours by the names that object files give.</summary>
public static class BehaviourTypes
{
    private static readonly Dictionary<string, Type> types = [];
    private static readonly HashSet<Assembly> read = [];

    public static Type? Find(string name)
    {
        if (!types.ContainsKey(name)) ReadNewAssemblies();
        return types.GetValueOrDefault(name);
    }

    private static void ReadNewAssemblies()
    {
        var own = typeof(Behaviour).Assembly;
        foreach (var assembly in AppDomain.CurrentDomain.GetAssemblies())
            if (UsesEngine(assembly, own) && read.Add(assembly))
                foreach (var type in assembly.GetTypes())
                    if (type.IsSubclassOf(typeof(Behaviour)) && !type.IsAbstract) types[type.Name] = type;
    }

    private static bool UsesEngine(Assembly assembly, Assembly own) =>
        assembly == own || assembly.GetReferencedAssemblies().Any(name => name.Name == own.GetName().Name);
}
