using System.Globalization;
using System.Runtime.CompilerServices;

namespace LadleLane.Tests;

/// <summary>Starts the game afresh inside a test, without window, assets or disk unless a folder is given.</summary>
internal static class TestGame
{
    /// <summary>The machine's own language makes no difference to the tests.</summary>
    [ModuleInitializer]
    internal static void SpeakEnglish() => Environment.SetEnvironmentVariable("LC_ALL", "en_GB.UTF-8");

    public static void Start(string time = "2024-03-05 10:00:00", string dataFolder = "", int seed = 1)
    {
        OffThread.OnTheSpot = true;
        Assets.Open("");
        GameStart.DataFolder = GameStart.KeyFolder = dataFolder;
        GameStart.ResetAll();
        GameLoop.Start(DateTime.Parse(time, CultureInfo.InvariantCulture), seed);
    }

    /// <summary>The folder of the whole project.</summary>
    public static string Root
    {
        get
        {
            var folder = new DirectoryInfo(AppContext.BaseDirectory);
            while (!Directory.Exists(Path.Combine(folder.FullName, "assets", "tables"))) folder = folder.Parent!;
            return folder.FullName;
        }
    }

    /// <summary>The game's own files, for tests of what players will see.</summary>
    public static void OpenAssets() => Assets.Open(Path.Combine(Root, "assets"));

    /// <summary>For tests over small tables of their own, where the tutorials have no rows.</summary>
    public static void Cleared(params int[] tutorials) =>
        UserData.Tutorial.GetAll().AddRange(tutorials.Select(id => new UTutorialData { Id = id, IsCompleted = true }));

    /// <summary>Lets time pass, a second or less a frame.</summary>
    public static void Run(double seconds, double frame = 1)
    {
        for (; seconds > 1e-6; seconds -= frame) GameLoop.Step(frame, Clocks.UtcNow.AddSeconds(frame));
    }

    /// <summary>Lets frames go by, in no time of the game, until a flow is done.</summary>
    public static void WaitFor(this Task flow)
    {
        while (!flow.IsCompleted) GameLoop.Step(0, Clocks.UtcNow);
        flow.GetAwaiter().GetResult();
    }

    public static T WaitFor<T>(this Task<T> flow)
    {
        ((Task)flow).WaitFor();
        return flow.Result;
    }
}
