using System.Reflection;

namespace LadleLane.Engine;

/// <summary>Finds behaviours by the names that object files give.</summary>
public static class BehaviourTypes
{
    private static readonly Dictionary<string, Type> types = [];
    private static readonly Dictionary<Assembly, AssemblyIndex?> read = [];

    public static Type? Find(string name)
    {
        if (types.TryGetValue(name, out var known)) return known;
        var found = AppDomain.CurrentDomain.GetAssemblies().SelectMany(assembly => IndexOf(assembly)?.TypesCalled(name) ?? [])
            .LastOrDefault(type => type.IsSubclassOf(typeof(Behaviour)) && !type.IsAbstract);
        return found is null ? null : types[name] = found;
    }

    private static AssemblyIndex? IndexOf(Assembly assembly)
    {
        if (read.TryGetValue(assembly, out var known)) return known;
        return read[assembly] = !assembly.IsDynamic && UsesEngine(assembly, typeof(Behaviour).Assembly) ? new(assembly) : null;
    }

    private static bool UsesEngine(Assembly assembly, Assembly own) =>
        assembly == own || assembly.GetReferencedAssemblies().Any(name => name.Name == own.GetName().Name);
}
