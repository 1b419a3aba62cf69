using System.Text.Json.Nodes;

namespace LadleLane.Game;

/// <summary>A press that does nothing is no error, so a script says what it expects of the player's data.</summary>
public sealed partial class ScriptedPlayer
{
    private const double ChangePatience = 20;

    private readonly HashSet<string> paidSinceState = [];
    private JsonNode? lastState;

    private JsonNode LastState => lastState ?? throw new ScriptException("no state was written before");

    private void SaveState(string path)
    {
        StateReport.Save(path);
        if (lastState is null) RewardTransactor.OnCurrencyBooked += NotePayment;
        lastState = StateReport.Player();
        paidSinceState.Clear();
    }

    private void NotePayment(RewardData goods, LogData reason)
    {
        if (goods.ItemCount > 0) paidSinceState.Add(reason.category);
    }

    /// <summary>Waits until a piece of the data, such as Info/gem or Cooking/0/level, is no longer what the last state said.</summary>
    private Task Changed(string piece)
    {
        var before = Piece(LastState, piece);
        return Expect(() => Piece(StateReport.Player(), piece) != before, $"it still is {before}");
    }

    private Task Gained(string piece)
    {
        var before = Number(Piece(LastState, piece));
        return Expect(() => Number(Piece(StateReport.Player(), piece)) > before, $"it is no more than {before}");
    }

    /// <summary>Gold grows all the time, so only the books can tell where it came from.</summary>
    private Task Earned(string source) => Expect(() => paidSinceState.Contains(source), "it has paid nothing since the last state");

    private static async Task Expect(Func<bool> holds, string otherwise)
    {
        for (var late = Clocks.Unscaled + ChangePatience; !holds(); await Wait.Unscaled(0.2))
            if (Clocks.Unscaled > late) throw new ScriptException(otherwise);
    }

    /// <summary>Compares pieces of the data with a state that another run left. A number with a + after it may have grown.</summary>
    private static void Kept(string rest)
    {
        if (rest.Split(' ', StringSplitOptions.RemoveEmptyEntries) is not [var file, .. var pieces] || pieces.Length == 0)
            throw new ScriptException("it takes a state's file and pieces of the data");
        var then = JsonNode.Parse(File.ReadAllText(file))!["player"]!;
        var now = StateReport.Player();
        foreach (var piece in pieces)
        {
            var path = piece.TrimEnd('+');
            var (before, after) = (Piece(then, path), Piece(now, path));
            if (path == piece ? after != before : Number(after) < Number(before))
                throw new ScriptException($"{path} was {before} and is {after}");
        }
    }

    private static string Piece(JsonNode data, string path) =>
        path.Split('/').Aggregate<string, JsonNode?>(data, Inside)?.ToJsonString()
        ?? throw new ScriptException($"the data has no '{path}'");

    private static JsonNode? Inside(JsonNode? node, string step) =>
        node is JsonArray list && int.TryParse(step, out var index) ? list.ElementAtOrDefault(index) : (node as JsonObject)?[step];
}
