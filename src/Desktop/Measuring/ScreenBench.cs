namespace LadleLane.Desktop;

/// <summary>Opens each screen over the running street: our own time in all frames from the call until it has been painted.</summary>
internal static class ScreenBench
{
    private const double MostAtFirst = 100, MostLater = 16;
    private const int Repeats = 3;

    public static async Task Measure(WindowedRun run, ScriptedPlayer player)
    {
        Console.WriteLine($"{"opening a screen, ms",-52}{"first",9}{"again",8}   at most {MostAtFirst} and {MostLater}");
        foreach (var screen in ScreenList.All)
        {
            var first = await Open(run, player, screen);
            var later = new List<double>();
            while (later.Count < Repeats) later.Add(await Open(run, player, screen));
            var again = later.Order().ElementAt(Repeats / 2);
            Console.WriteLine(
                $"  {screen.Name,-50}{first,9:0.0}{again,8:0.0}{Figures.Verdict(first <= MostAtFirst && again <= MostLater)}");
        }
    }

    private static async Task<double> Open(WindowedRun run, ScriptedPlayer player, ListedScreen screen)
    {
        // The last screen was put away in a hurry, and hurried frames don't count.
        await Wait.Frames();
        var meter = run.Meter = new FrameMeter();
        await ScreenList.Show(screen.Name);
        // A popup fades in from nothing, so the second frame is the first that paints it.
        await Wait.Frames(2);
        var time = meter.AllOwnTime;
        await player.InNoTime(() => Popups.Hide(screen.Name));
        return time;
    }
}
