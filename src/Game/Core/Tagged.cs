using System.Reflection;

namespace LadleLane.Game;

/// <summary>
/// Finds what carries an attribute, in the order of the names. This is how a feature joins the restart, the main screen or the
/// driver from its own folder, without a list that everybody would have to edit.
/// </summary>
internal static class Tagged<TAttribute> where TAttribute : Attribute
{
    private const BindingFlags OwnStatics = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    public static IReadOnlyList<(Type Type, TAttribute Tag)> Types => field ??=
        [.. from type in Written() from tag in type.GetCustomAttributes<TAttribute>(false) select (type, tag)];

    /// <summary>Static methods without parameters.</summary>
    public static IReadOnlyList<(Func<object?> Call, TAttribute Tag)> Methods => field ??=
    [
        .. from type in Written()
           from method in type.GetMethods(OwnStatics)
           where method.IsDefined(typeof(TAttribute), false)
           from tag in method.GetCustomAttributes<TAttribute>(false)
           select (Caller(method), tag),
    ];

    /// <summary>Most types are the compiler's own, for lambdas and awaits.</summary>
    private static IEnumerable<Type> Written() => typeof(GameStart).Assembly.GetTypes()
        .Where(type => !type.Name.StartsWith('<') && !type.ContainsGenericParameters)
        .OrderBy(type => type.Name, StringComparer.Ordinal);

    private static Func<object?> Caller(MethodInfo method) => () => method.Invoke(null, BindingFlags.DoNotWrapExceptions, null, null, null);
}
