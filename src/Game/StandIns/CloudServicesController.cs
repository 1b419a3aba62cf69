namespace LadleLane.Game;

/// <summary>Stands in for the game's own record of what happens in it: for now the log says it.</summary>
public static class CloudServicesController
{
    /// <summary>The notices that are out, as JSON.</summary>
    public static string notification_string { get; set; } = "";

    public static void LogEvent(string name, params ReadOnlySpan<(string parameter, object value)> parameters)
    {
        var text = name;
        foreach (var (parameter, value) in parameters) text += $" {parameter}={value}";
        Log.Info(text);
    }

    public static void LogEvent(string name, string parameter, object value) => LogEvent(name, (parameter, value));
}
