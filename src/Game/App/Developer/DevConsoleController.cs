/*
 * Turns a typed line into a call of a tagged method and returns the answer as text. Run splits the
 * line, finds the command by name, checks the number of words, parses them all and only then
 * invokes. Commands is read anew by reflection each time, so a new public method with the tag is
 * found, and shows up in Help, without being registered.
 */
using System.Globalization;
using System.Reflection;

namespace LadleLane.Game;

/// <summary>
/// Marks a method of <see cref="DevConsoleController"/> as a command. Its parameters are what must be typed after the name.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class ConsoleCommandAttribute(string name, string help) : Attribute
{
    public string Name => name;

    public string Help => help;
}

/// <summary>Reads a line of the developers' console and does what it says.</summary>
public static partial class DevConsoleController
{
    /// <summary>A line for each command.</summary>
    public static IEnumerable<string> Help => Commands.Select(command => $"{Usage(command.Tag, command.Method)}: {command.Tag.Help}");

    /// <summary>
    /// GetMethods gives public methods only, so a tag on a private one has no effect.
    /// </summary>
    private static IEnumerable<(ConsoleCommandAttribute Tag, MethodInfo Method)> Commands =>
        from method in typeof(DevConsoleController).GetMethods()
        from tag in method.GetCustomAttributes<ConsoleCommandAttribute>()
        select (tag, method);

    /// <summary>Gives the answer. What is not understood changes nothing.</summary>
    public static string Run(string line)
    {
        if (line.Split(' ', StringSplitOptions.RemoveEmptyEntries) is not [var name, .. var words]) return "";
        if (Commands.FirstOrDefault(command => command.Tag.Name == name) is not ({ } tag, { } method)) return $"Unknown command '{name}'";
        var parameters = method.GetParameters();
        // Words are split at spaces and must match the parameters in number, so a text argument
        // cannot contain a space.
        if (words.Length != parameters.Length) return "Usage: " + Usage(tag, method);
        try
        {
            object[] arguments = [.. words.Zip(parameters, (word, parameter) => Parse(word, parameter.ParameterType))];
            // DoNotWrapExceptions lets a command's own ArgumentException reach the catch below.
            // Wrapped in a TargetInvocationException, it would slip past.
            method.Invoke(null, BindingFlags.DoNotWrapExceptions, null, arguments, null);
            return "Done: " + line;
        }
        catch (ArgumentException refused)
        {
            return refused.Message;
        }
    }

    private static string Usage(ConsoleCommandAttribute tag, MethodInfo method) =>
        string.Join(' ', [tag.Name, .. method.GetParameters().Select(parameter => $"[{parameter.Name}]")]);

    /// <summary>
    /// A failed guard falls through to the last case: 300 for a byte or 1e3 for an int is a bad
    /// number, while 1e3 for a double is 1000. NaN and infinity are refused too.
    /// </summary>
    private static object Parse(string word, Type type) => Type.GetTypeCode(type) switch
    {
        TypeCode.String => word,
        TypeCode.Byte when byte.TryParse(word, CultureInfo.InvariantCulture, out var small) => small,
        TypeCode.Int32 when int.TryParse(word, CultureInfo.InvariantCulture, out var whole) => whole,
        TypeCode.Double when double.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out var any) && double.IsFinite(any) =>
            any,
        _ => throw new ArgumentException($"Bad number '{word}'"),
    };
}
