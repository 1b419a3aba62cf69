using System.Diagnostics;

namespace LadleLane.Desktop;

/// <summary>Fills the street, lets it run and prints what that costs. The player's own data stay untouched.</summary>
public static class Bench
{
    private const double Settling = 15, Warming = 3, Measuring = 10, Skipped = 1800;
    private const int Turns = 11;

    /// <summary>In the middle of the first area most cats are about, half an hour's average: every run looks there.</summary>
    private const string LookAtBusiestSpot = "look Area 1";

    private static double Megabytes => Environment.WorkingSet / 1048576.0;

    public static int Play(StartOptions options)
    {
        var folder = Directory.CreateTempSubdirectory("ladle-lane");
        var (width, height) = options.Size ?? (540, 960);
        options = options with { Data = folder.FullName, Seed = options.Seed ?? 1, Size = (width, height) };
        Console.WriteLine(options.Headless ? "\nWithout a window" : $"\nIn a window of {width}x{height}");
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
            await MeasureStart(player);
            await FullStreet.FillAll(player);
            await player.Do($"skip {Settling}");
            if (Wants("dragging")) await MeasureDragging(run, player);
            if (Wants("street")) await MeasureStreet(run, player);
            await MeasureSmallGames(run, player);
            if (Wants("showcase")) await MeasureShowcase(run, player);
            if (Wants("screens")) await ScreenBench.Measure(run, player);
            if (Wants("memory")) Figures.AtMost("memory, after every screen and game was open once", Megabytes, 400, "MB");
            if (Wants("sleep")) await MeasureSleep(run);
            return true;
        };
        return run.Play();
    }

    /// <summary>ONLY=street,ramen ./bench leaves out the rest, for whoever works on one figure.</summary>
    private static bool Wants(string part) => Environment.GetEnvironmentVariable("ONLY")?.Split(',').Any(part.Contains) ?? true;

    /// <summary>Splash, title and opening move are loaded and drawn, but nobody waits for them to play.</summary>
    private static async Task MeasureStart(ScriptedPlayer player)
    {
        await NextPicture();
        Figures.AtMost("process start to the first picture", SinceStart(), 0.5, "s");
        await player.InNoTime(() => player.Do("enter"));
        await NextPicture();
        Figures.AtMost("to a playable street, without the waits on the way", SinceStart(), 2, "s");
    }

    private static async Task MeasureDragging(WindowedRun run, ScriptedPlayer player)
    {
        await player.Do(LookAtBusiestSpot);
        await Wait.Real(Warming);
        Figures.AtLeast("cats on the street", FullStreet.CatCount, FullStreet.AllCats, "");
        var meter = run.Meter = new FrameMeter();
        await player.Do("drag 300 1300 800 1300 1.5");
        await player.Do("drag 800 1300 300 1300 1.5");
        Figures.AtLeast("frames a second while the street is dragged", meter.FramesASecond, 60, "");
    }

    private static async Task MeasureStreet(WindowedRun run, ScriptedPlayer player)
    {
        await player.Do(LookAtBusiestSpot);
        var before = run.TrianglesDrawn;
        var meter = run.Meter = new FrameMeter();
        await Wait.Real(Measuring);
        Figures.AtLeast("frames a second", meter.FramesASecond, 60, "");
        Figures.Tell("triangles in a frame", (run.TrianglesDrawn - before) / meter.Frames, "");
        Figures.Tell("processor time in a frame, all cores together", meter.ProcessorTime, "ms");
        Figures.AtMost("our own time in a frame, median", meter.OwnTime(0.5), 3, "ms");
        Figures.AtMost("our own time in a frame, 99th of 100", meter.OwnTime(0.99), 8, "ms");
        Figures.AtMost("allocated in a quiet frame", meter.UsualBytes, 1024, "bytes");
        Figures.Tell("memory, with the street alone", Megabytes, "MB");
    }

    private static async Task MeasureSmallGames(WindowedRun run, ScriptedPlayer player)
    {
        foreach (var (open, game) in BenchedAttribute.All.Where(benched => Wants(benched.Game.Moment)))
        {
            await (Task)open()!;
            var meter = run.Meter = new FrameMeter();
            await Wait.Real(Measuring / 2);
            Figures.AtLeast($"frames a second {game.Moment}", meter.FramesASecond, 60, "");
            Figures.Tell("  processor time in a frame, all cores together", meter.ProcessorTime, "ms");
            Figures.Tell("  our own time in a frame, median", meter.OwnTime(0.5), "ms");
            await player.InNoTime(() => Popups.Hide(game.PopupName));
        }
    }

    /// <summary>The same screen with and without its cat, by turns: the street behind it changes all the time.</summary>
    private static async Task MeasureShowcase(WindowedRun run, ScriptedPlayer player)
    {
        await BelongingsPopup.Show();
        await Wait.Real(Warming);
        var showcase = Screens.Showcases[0];
        var costs = new List<double>();
        while (costs.Count < Turns)
        {
            var with = await FrameTime();
            showcase.SetActive(false);
            costs.Add(with - await FrameTime());
            showcase.SetActive(true);
        }
        Figures.AtMost("a turning cat in a popup, each frame", costs.Order().ElementAt(Turns / 2), 3, "ms");
        await player.InNoTime(BelongingsPopup.Hide);

        async Task<double> FrameTime()
        {
            await Wait.Frames(2);
            var meter = run.Meter = new FrameMeter();
            await Wait.Real(Measuring / 2 / Turns);
            return 1000 / meter.FramesASecond;
        }
    }

    /// <summary>At the game's own pace, as it runs all day.</summary>
    private static async Task MeasureSleep(WindowedRun run)
    {
        run.Meter = null;
        await SleepPopup.Show();
        await Wait.Real(Warming);
        var (start, worked) = (Stopwatch.GetTimestamp(), Environment.CpuUsage.TotalTime);
        await Wait.Real(Measuring);
        var share = (Environment.CpuUsage.TotalTime - worked) / Stopwatch.GetElapsedTime(start);
        Figures.AtMost("processor under the sleep screen, of one core", 100 * share, 20, "%");
    }

    private static async Task<bool> MeasureSpeed(ScriptedPlayer player)
    {
        await player.Do("enter");
        await FullStreet.Fill(player);
        var start = Stopwatch.GetTimestamp();
        await Wait.Unscaled(Skipped);
        Figures.AtLeast("without a window, against real time", Skipped / Stopwatch.GetElapsedTime(start).TotalSeconds, 800, "times");
        return true;
    }

    /// <summary>Scripts run before their frame is drawn: only after two has one been shown for certain.</summary>
    private static ValueTask NextPicture() => Wait.Frames(2);

    private static double SinceStart()
    {
        using var process = Process.GetCurrentProcess();
        return (DateTime.Now - process.StartTime).TotalSeconds;
    }
}
