using System.Text.Json.Nodes;

namespace LadleLane.Game;

/// <summary>A press that does nothing is no error, so a script says what it expects of the player's data.</summary>
public sealed partial class ScriptedPlayer
{
    private const double ChangePatience = 20;

    private JsonNode? lastState;

    private void SaveState(string path)
    {
        StateReport.Save(path);
        lastState = StateReport.Player();
    }

    /// <summary>Waits until a piece of the data, such as Info/gem or Cooking/0/level, is no longer what the last state said.</summary>
    private async Task Changed(string piece)
    {
        var before = Piece(lastState ?? throw new ScriptException("no state was written before"), piece);
        for (var late = Clocks.Unscaled + ChangePatience; Piece(StateReport.Player(), piece) == before; await Wait.Unscaled(0.2))
            if (Clocks.Unscaled > late) throw new ScriptException($"it still is {before}");
    }

    /// <summary>Compares pieces of the data with a state that another run left.</summary>
    private static void Kept(string rest)
    {
        if (rest.Split(' ', StringSplitOptions.RemoveEmptyEntries) is not [var file, .. var pieces] || pieces.Length == 0)
            throw new ScriptException("it takes a state's file and pieces of the data");
        var then = JsonNode.Parse(File.ReadAllText(file))!["player"]!;
        var now = StateReport.Player();
        if (pieces.FirstOrDefault(piece => Piece(then, piece) != Piece(now, piece)) is { } lost)
            throw new ScriptException($"{lost} was {Piece(then, lost)} and is {Piece(now, lost)}");
    }

    private static string Piece(JsonNode data, string path) =>
        path.Split('/').Aggregate<string, JsonNode?>(data, Inside)?.ToJsonString()
        ?? throw new ScriptException($"the data has no '{path}'");

    private static JsonNode? Inside(JsonNode? node, string step) =>
        node is JsonArray list && int.TryParse(step, out var index) ? list.ElementAtOrDefault(index) : (node as JsonObject)?[step];
}
