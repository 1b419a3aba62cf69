using System.Diagnostics;

namespace LadleLane.Desktop;

/// <summary>Fills the street, lets it run and prints what that costs. The player's own data stay untouched.</summary>
public static class Bench
{
    private const double Warming = 4, Measuring = 10, Skipped = 3600;

    /// <summary>As near to the start of the process as our own code gets.</summary>
    private static readonly long begun = Stopwatch.GetTimestamp();

    public static int Play(StartOptions options)
    {
        var folder = Directory.CreateTempSubdirectory("ladle-lane");
        options = options with { Data = folder.FullName };
        try
        {
            return options.Headless ? new HeadlessRun(options) { Script = MeasureSpeed }.Play() : PlayMeasured(new WindowedRun(options));
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    private static int PlayMeasured(WindowedRun run)
    {
        run.Script = async player =>
        {
            Tell("from the start to the first picture", SinceStart(), "s");
            await player.Do("enter");
            Tell("into the street, with title and opening", SinceStart(), "s");
            await FullStreet.Fill(player);
            await Wait.Real(Warming);
            Tell("cats on the street", FullStreet.CatCount, "");
            run.Meter = new FrameMeter(run.Window!);
            await Wait.Real(Measuring);
            run.Meter.Report();
            Tell("memory", Environment.WorkingSet / 1048576.0, "MB");
            return true;
        };
        return run.Play();
    }

    private static async Task<bool> MeasureSpeed(ScriptedPlayer player)
    {
        await player.Do("enter");
        await FullStreet.Fill(player);
        var start = Stopwatch.GetTimestamp();
        await Wait.Unscaled(Skipped);
        Tell("without a window, against real time", Skipped / Stopwatch.GetElapsedTime(start).TotalSeconds, "times");
        return true;
    }

    internal static void Tell(string what, double figure, string unit) => Console.WriteLine($"{what,-40}{figure,10:0.##} {unit}");

    private static double SinceStart() => Stopwatch.GetElapsedTime(begun).TotalSeconds;
}
