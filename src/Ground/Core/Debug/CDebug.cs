/*
 * Passes messages to Engine.Log as information, warnings or errors. The overloads with a
 * SceneObject first add its name through About, and most texts then get their tag and markup from
 * Format. The LogFormat family and LogException skip that markup. Conditional looks at the symbols
 * of the code that makes the call, so an argument must not do work that the game needs.
 */
using System.Diagnostics;

namespace LadleLane.Game;

public enum LogTag { None, Debug }

public static class _LogTagEx
{
    public static string ToStringFast(this LogTag tag) => tag == LogTag.Debug ? "@DEBUG" : "";
}

/// <summary>The developer's log. In every other build its calls are not there at all, arguments included.</summary>
public static class CDebug
{
    /// <summary>
    /// A constant because attribute arguments must be known at compile time.
    /// </summary>
    private const string Symbol = "DEBUG_ENABLED";
    private const string logFormat = "<size=13><i>{0}</i></size> {1}";

    [Conditional(Symbol)]
    public static void Log(object? message, LogTag tag = LogTag.None) => Engine.Log.Info(Format(message, tag));

    /// <summary>
    /// The context must not be null, since About reads its name.
    /// </summary>
    [Conditional(Symbol)]
    public static void Log(object? message, SceneObject context, LogTag tag = LogTag.None) =>
        Engine.Log.Info(Format(About(context, message), tag));

    [Conditional(Symbol)]
    public static void LogWarning(object? message, LogTag tag = LogTag.None) => Engine.Log.Warn(Format(message, tag));

    /// <summary>Written without its tag.</summary>
    [Conditional(Symbol)]
    public static void LogWarning(object? message, SceneObject context, LogTag tag = LogTag.None) =>
        Engine.Log.Warn(About(context, message));

    [Conditional(Symbol)]
    public static void LogError(object? message, LogTag tag = LogTag.None) => Engine.Log.Error(Format(message, tag));

    [Conditional(Symbol)]
    public static void LogError(object? message, SceneObject context, LogTag tag = LogTag.None) =>
        Engine.Log.Error(Format(About(context, message), tag));

    /// <summary>
    /// The format is the caller's own: a placeholder without an argument throws FormatException, so
    /// braces meant as text must be doubled.
    /// </summary>
    [Conditional(Symbol)]
    public static void LogFormat(string format, params object?[] args) => Engine.Log.Info(string.Format(format, args));

    [Conditional(Symbol)]
    public static void LogWarningFormat(string format, params object?[] args) => Engine.Log.Warn(string.Format(format, args));

    [Conditional(Symbol)]
    public static void LogErrorFormat(string format, params object?[] args) => Engine.Log.Error(string.Format(format, args));

    /// <summary>
    /// The exception goes along with its message, so the log receives the object itself as well.
    /// </summary>
    [Conditional(Symbol)]
    public static void LogException(Exception exception) => Engine.Log.Error(exception.Message, exception);

    [Conditional(Symbol)]
    public static void LogException(Exception exception, SceneObject context) =>
        Engine.Log.Error(About(context, exception.Message), exception);

    /// <summary>Says what the code counts on, to the reader alone: nothing is logged.</summary>
    [Conditional(Symbol)]
    public static void Assert(bool condition, object? message, LogTag tag = LogTag.None) { }

    [Conditional(Symbol)]
    public static void LogAssertion(object? message, LogTag tag = LogTag.None) { }

    /// <summary>
    /// "stuck" about an object named Door gives "stuck (Door)". A null message leaves just the part
    /// with the name.
    /// </summary>
    private static string About(SceneObject context, object? message) => $"{message} ({context.Name})";

    /// <summary>
    /// The message is an argument and not part of the format, so braces in it come out unchanged.
    /// </summary>
    private static string Format(object? message, LogTag tag) => string.Format(logFormat, tag.ToStringFast(), message);
}
