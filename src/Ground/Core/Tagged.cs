using System.Reflection;

namespace LadleLane.Game;

/// <summary>
/// Finds what carries an attribute, in the order of the names. This is how a feature joins the restart, the main screen or the
/// driver from its own folder, without a list that everybody would have to edit.
/// </summary>
internal static class Tagged<TAttribute> where TAttribute : Attribute
{
    /// <summary>The floors of the house that bring something of their own, from the bottom up.</summary>
    private static readonly string[] floors = ["LadleLane.Ground", "LadleLane.Game"];

    public static IReadOnlyList<(Type Type, TAttribute Tag)> Types => field ??=
        [.. from type in Carriers().OfType<Type>() from tag in type.GetCustomAttributes<TAttribute>(false) select (type, tag)];

    /// <summary>Static methods without parameters.</summary>
    public static IReadOnlyList<(Func<object?> Call, TAttribute Tag)> Methods => field ??=
    [
        .. from method in Carriers().OfType<MethodInfo>()
           where method.IsStatic && !method.ContainsGenericParameters
           from tag in method.GetCustomAttributes<TAttribute>(false)
           select (Caller(method), tag),
    ];

    /// <summary>For an attribute whose first value is a text: the classes by their texts. None is loaded before it is wanted.</summary>
    public static IReadOnlyDictionary<string, Func<Type>> ClassesByText() =>
        Floors.SelectMany(floor => floor.TextsOf(typeof(TAttribute))).ToDictionary(use => use.Text, use => use.Carrier);

    private static IEnumerable<AssemblyIndex> Floors => floors.Select(floor => new AssemblyIndex(Assembly.Load(floor)));

    private static IEnumerable<MemberInfo> Carriers() => Floors.SelectMany(floor => floor.Carrying(typeof(TAttribute)))
        .OrderBy(member => (member as Type ?? member.DeclaringType!).Name, StringComparer.Ordinal);

    private static Func<object?> Caller(MethodInfo method) => () => method.Invoke(null, BindingFlags.DoNotWrapExceptions, null, null, null);
}
