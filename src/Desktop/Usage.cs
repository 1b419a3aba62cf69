using System.Runtime.InteropServices;

namespace LadleLane.Desktop;

/// <summary>What the program takes, as Usage.txt says it.</summary>
internal static class Usage
{
    private const int WhoStartedIt = -1;

    public static int Explain()
    {
        FindConsole();
        Console.WriteLine(Text());
        return 0;
    }

    public static int Refuse()
    {
        FindConsole();
        Console.Error.WriteLine(Text());
        return 2;
    }

    /// <summary>Who unpacked the game has neither ./play nor a use for what comes after the first paragraph.</summary>
    private static string Text()
    {
        using var file = new StreamReader(typeof(Usage).Assembly.GetManifestResourceStream("Usage.txt")!);
        var text = file.ReadToEnd().TrimEnd();
        var isUnpacked = Directory.Exists(Path.Combine(AppContext.BaseDirectory, "assets"));
        return isUnpacked ? text.Split("\n\n")[0].Replace("./play", Path.GetFileName(Environment.ProcessPath)) : text;
    }

    /// <summary>On Windows a program with a window doesn't write to the console that it was started from, unless it asks for it.</summary>
    private static void FindConsole()
    {
        if (OperatingSystem.IsWindows()) AttachConsole(WhoStartedIt);
    }

    [DllImport("kernel32")]
    private static extern bool AttachConsole(int process);
}
