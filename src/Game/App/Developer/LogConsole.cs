/*
 * Shows the tail of the log and redraws it only when its last entry has changed. DevRefresh calls
 * Show when the screen appears and every half second after, and the field newest remembers the
 * entry last seen.
 */
namespace LadleLane.Game;

/// <summary>The last lines of the log, the newest on top, under the buttons that the tools have registered.</summary>
public sealed class LogConsole : Column
{
    private const int Lines = 60, LongestLine = 400;

    private readonly CellList<Label> list = new("lines", () => DevWidgets.Line("line")) { Grow = 1 };
    private string? newest;

    public LogConsole(IEnumerable<(string Label, Action Press)> actions) : base("log")
    {
        Stretch = true;
        Add(DevWidgets.Keys(actions.Select(action => DevWidgets.Key(action.Label, action.Press)), columns: 2));
        ((Column)Add(list).Content).Stretch = true;
        AddBehaviour(new DevRefresh(Show));
    }

    private void Show()
    {
        var recent = Log.Recent();
        // Compares the string object, not its text. While the log is still empty null meets null
        // and the method leaves, so the index below has an entry to read.
        if (ReferenceEquals(recent.LastOrDefault(), newest)) return;
        newest = recent[^1];
        list.Show([.. recent.Reverse().Take(Lines)], (label, text) =>
        {
            label.Text = DevWidgets.Plain(text.Length > LongestLine ? text[..LongestLine] : text);
            label.Colour = text.StartsWith(nameof(LogLevel.Error), StringComparison.Ordinal) ? Tone.Of("brick") : Tone.Ink;
        });
    }
}
