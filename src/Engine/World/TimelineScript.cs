using System.Text.Json;

namespace LadleLane.Engine;

/// <summary>A described sequence: at which moments each of its outputs plays which clip.</summary>
/// <param name="Outputs">In the order of the file. An output is bound by the name of its stream.</param>
public sealed record TimelineScript(float Length, TimelineOutput[] Outputs)
{
    /// <summary>
    /// Reads { "length": 2, "outputs": { "Cat_Ani": [[0, "Drop"], [1.2, "Idle1"]], "Smoke": [[0.5, "show"], [1, "hide"]] } }.
    /// </summary>
    public static TimelineScript Read(string file)
    {
        using var text = JsonDocument.Parse(File.ReadAllBytes(file));
        var outputs = text.RootElement.GetProperty("outputs").EnumerateObject().Select(output => new TimelineOutput(
            output.Name, [.. output.Value.EnumerateArray().Select(cue => (cue[0].GetSingle(), cue[1].GetString()!))]));
        return new TimelineScript(text.RootElement.GetProperty("length").GetSingle(), [.. outputs]);
    }
}

/// <summary>One thing that a timeline moves, by the name it is bound to, and which clip it plays from which second on.</summary>
public sealed record TimelineOutput(string Stream, (float At, string Clip)[] Cues);
