namespace LadleLane.Game;

/// <summary>One line to type a command into, the answer to the last one, and the list of all.</summary>
public sealed class CommandConsole : Column
{
    private readonly TextInput line = new("line") { Hint = "set-gold 1e9" };
    private readonly Label answer = new("answer") { Size = new Vector2(0, 70), Align = TextAlign.Left, Colour = Tone.Of("brick") };

    public CommandConsole() : base("console")
    {
        Stretch = true;
        Align = 0;
        Gap = 14;
        Add(line).Submitted += Submit;
        Add(answer);
        foreach (var help in DevConsoleController.Help) Add(DevWidgets.Line("help", help));
    }

    protected override void OnActiveChanged()
    {
        base.OnActiveChanged();
        if (IsActive) Input.Focus = line;
    }

    private void Submit(string command)
    {
        var said = DevConsoleController.Run(command);
        Log.Info(said);
        answer.Text = DevWidgets.Plain(said);
        line.Text = "";
    }
}
