using System.Runtime;

namespace LadleLane.Desktop;

public static class Program
{
    public static int Main(string[] arguments)
    {
        if (arguments is ["--help"] or ["-h"]) return Usage.Explain();
        if (StartOptions.Parse(arguments) is not { } options) return Usage.Refuse();
        // Before there is a game: the graphics driver may fail first.
        GameStart.DataFolder = options.Data;
        CrashReport.Watch();
        if (!options.Headless) CompileAhead();
        if (options.Bench) return Bench.Play(options);
        Run run = options.Headless ? new HeadlessRun(options) : options.Steady ? new SteadyRun(options) : new WindowedRun(options);
        return run.Play();
    }

    /// <summary>Notes which code a start needs, so that the next start can compile it on another core beforehand.</summary>
    private static void CompileAhead()
    {
        ProfileOptimization.SetProfileRoot(AppContext.BaseDirectory);
        ProfileOptimization.StartProfile("start.profile");
    }
}
