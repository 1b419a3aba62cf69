namespace LadleLane.Engine;

/// <summary>How bad it is: an error means that something of the game is missing or wrong for the player.</summary>
public enum LogLevel { Info, Warning, Error }

/// <summary>What the game has to say about itself. The host adds a sink that writes it to a file.</summary>
public static class Log
{
    private const int Kept = 200;
    private static readonly Queue<string> recent = new();
    private static readonly HashSet<string> said = [];

    /// <summary>Called for each line; can come from any thread.</summary>
    public static Action<LogLevel, string>? Sink { get; set; }

    public static int Errors { get; private set; }

    public static void Info(string message) => Write(LogLevel.Info, message);

    public static void Warn(string message) => Write(LogLevel.Warning, message);

    public static void Error(string message, Exception? exception = null) =>
        Write(LogLevel.Error, exception is null ? message : $"{message}: {exception}");

    /// <summary>For a fault that would come back every frame: said the first time only.</summary>
    public static void Once(LogLevel level, string message)
    {
        lock (said)
            if (!said.Add(message)) return;
        Write(level, message);
    }

    public static string[] Recent()
    {
        lock (recent) return [.. recent];
    }

    public static void Reset()
    {
        lock (recent) recent.Clear();
        lock (said) said.Clear();
        Errors = 0;
    }

    private static void Write(LogLevel level, string message)
    {
        var line = level == LogLevel.Info ? message : $"{level}: {message}";
        lock (recent)
        {
            if (level == LogLevel.Error) Errors++;
            if (recent.Count == Kept) recent.Dequeue();
            recent.Enqueue(line);
        }
        Sink?.Invoke(level, line);
    }
}
