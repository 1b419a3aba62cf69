/*
 * Turns the static fields of the game's three assemblies into text, so that two states can be
 * compared field by field. Now reads the assemblies the tests run with; AfterFirstStart loads them
 * again in a separate load context, starts that copy and reads it. Both go through Of, which picks
 * the fields, and Describe, which writes a value and, together with Members, descends into what it
 * holds. Equal states must give equal text, so map entries are sorted and numbers are written
 * without regard to the culture.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.Loader;

namespace LadleLane.Tests;

/// <summary>Writes down what all static fields of the game hold, in this game or in one that has just been loaded.</summary>
internal static class StaticFields
{
    /// <summary>
    /// Each step into a value uses up one level, and at zero just the type's name is written. This
    /// also ends the descent where objects refer to each other in a circle.
    /// </summary>
    private const int Depth = 4;
    /// <summary>
    /// DeclaredOnly leaves out inherited fields; Members reaches those by walking up the base
    /// types, so none is listed twice.
    /// </summary>
    private const BindingFlags Own = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>Of the game that the tests play with.</summary>
    public static Dictionary<string, string> Now() => Of(typeof(GameStart).Assembly, typeof(UserData).Assembly, typeof(GameLoop).Assembly);

    /// <summary>Of a second copy of the game that has been started once and never played.</summary>
    public static Dictionary<string, string> AfterFirstStart(DateTime time, int seed)
    {
        var copy = new Copy();
        var (ground, engine) = (copy.Load("LadleLane.Ground"), copy.Load("LadleLane.Engine"));
        Dictionary<string, string> found = [];
        // What the start ties to its thread stays away from the thread of the tests. Join must
        // come before the return, as found is filled over there.
        var thread = new Thread(() =>
        {
            // Types are looked up by name because typeof would give those of the played game.
            // Renaming these classes or methods breaks the lookup without a compile error.
            // ResetAll has to run before Start.
            ground.GetType("LadleLane.Game.GameStart")!.GetMethod("ResetAll")!.Invoke(null, null);
            engine.GetType("LadleLane.Engine.GameLoop")!.GetMethod("Start")!.Invoke(null, [time, seed]);
            found = Of([ground, copy.Load("LadleLane.Game"), engine]);
        });
        thread.Start();
        thread.Join();
        return found;
    }

    /// <summary>
    /// Open generic types are left out because their static fields cannot be read, and constants
    /// because they cannot change. Names starting with "&lt;&gt;" belong to the compiler. A key
    /// that occurs twice would throw.
    /// </summary>
    private static Dictionary<string, string> Of(params Assembly[] assemblies) =>
        assemblies.SelectMany(assembly => assembly.GetTypes())
            .Where(type => !type.ContainsGenericParameters && type.Namespace?.StartsWith("LadleLane") == true && !IsMadeByCompiler(type))
            .SelectMany(type => type.GetFields(Own | BindingFlags.Static))
            .Where(field => !field.IsLiteral && !field.Name.StartsWith("<>"))
            .ToDictionary(field => $"{field.DeclaringType!.FullName}.{NameOf(field)}", field => Describe(field.GetValue(null), Depth));

    /// <summary>
    /// Looks outwards through the enclosing types too, so a type nested in a generated one is also
    /// left out.
    /// </summary>
    private static bool IsMadeByCompiler(Type? type) =>
        type is not null && (type.IsDefined(typeof(CompilerGeneratedAttribute), false) || IsMadeByCompiler(type.DeclaringType));

    /// <summary>
    /// A property's hidden field goes by the property's name: "&lt;Language&gt;k__BackingField"
    /// splits into three parts, of which the middle one is taken. Other names stay whole.
    /// </summary>
    private static string NameOf(FieldInfo field) => field.Name.Split('<', '>') is [_, var property, _] ? property : field.Name;

    /// <summary>
    /// The order of the cases matters. Text and maps are also sequences, so they must come before
    /// IEnumerable, and bool needs its own case because it is not IFormattable. Of a delegate just
    /// the number of calls is kept. Map entries are sorted because their order carries no meaning,
    /// while lists keep theirs.
    /// </summary>
    private static string Describe(object? value, int depth) => value switch
    {
        null => "none",
        string text => $"\"{text}\"",
        IFormattable plain => plain.ToString(null, System.Globalization.CultureInfo.InvariantCulture),
        bool flag => flag.ToString(),
        Delegate action => $"{action.GetInvocationList().Length} to call",
        Type or MemberInfo => value.ToString()!,
        // What a picture keeps of its pixels says nothing about the game that showed it.
        _ when depth == 0 || value.GetType().Name == nameof(Sprite) => value.GetType().Name,
        IDictionary map =>
            "[" + string.Join(", ", map.Keys.Cast<object>()
                .Select(key => $"{Describe(key, depth - 1)}: {Describe(map[key], depth - 1)}").Order(StringComparer.Ordinal)) + "]",
        IEnumerable list => $"[{string.Join(", ", list.Cast<object?>().Select(item => Describe(item, depth - 1)))}]",
        _ => Members(value, depth),
    };

    /// <summary>
    /// Stops at the first base type outside the game's namespaces, so a library object shows its
    /// type name and no fields.
    /// </summary>
    private static string Members(object value, int depth)
    {
        var members = new List<string>();
        for (var type = value.GetType(); type?.Namespace?.StartsWith("LadleLane") == true; type = type.BaseType)
            members.AddRange(type.GetFields(Own | BindingFlags.Instance)
                .Select(field => $"{NameOf(field)}={Describe(field.GetValue(value), depth - 1)}"));
        return $"{value.GetType().Name}({string.Join(", ", members)})";
    }

    /// <summary>Loads the game and what it uses once more, so that nothing is shared with the one that was played.</summary>
    private sealed class Copy() : AssemblyLoadContext("a fresh game")
    {
        /// <summary>
        /// Finds the files by the dependency list of the test assembly, which covers the game and
        /// the libraries it uses.
        /// </summary>
        private readonly AssemblyDependencyResolver files = new(typeof(StaticFields).Assembly.Location);

        public Assembly Load(string name) => LoadFromAssemblyName(new AssemblyName(name));

        /// <summary>
        /// Null leaves the assembly to the default context. The framework is shared that way, which
        /// is why a DateTime from the tests can be passed to the copy's Start.
        /// </summary>
        protected override Assembly? Load(AssemblyName name) =>
            files.ResolveAssemblyToPath(name) is { } path ? LoadFromAssemblyPath(path) : null;

        /// <summary>
        /// Zero means not found here, so the usual search for native libraries goes on.
        /// </summary>
        protected override IntPtr LoadUnmanagedDll(string name) =>
            files.ResolveUnmanagedDllToPath(name) is { } path ? LoadUnmanagedDllFromPath(path) : IntPtr.Zero;
    }
}
