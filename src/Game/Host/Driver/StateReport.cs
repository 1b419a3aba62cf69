using System.Text.Json.Nodes;

namespace LadleLane.Game;

/// <summary>All that can be said of the game at a moment: the player's data, the screens, and the cats with what they do.</summary>
public static class StateReport
{
    private static readonly System.Text.Json.JsonSerializerOptions layout =
        new() { WriteIndented = true, Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static void Save(string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        File.WriteAllText(path, Write());
    }

    public static string Write() => new JsonObject
    {
        ["frame"] = Clocks.Frame,
        ["time"] = Clocks.UtcNow.ToString("O"),
        ["player"] = Player(),
        ["popups"] = Texts(Popups.Up.Select(popup => popup.Name)),
        ["widgets"] = new JsonArray(
            [.. Screens.Describe().Select(seen => (JsonNode)new JsonObject { ["path"] = seen.Path, ["text"] = seen.Text })]),
        ["cats"] = new JsonArray([.. Cats()]),
    }.ToJsonString(layout);

    public static JsonObject Player()
    {
        var parts = new JsonObject();
        if (UserData._isLoaded)
            foreach (var (name, text) in UserData.UserDataConvertToDictionary()) parts[name] = JsonNode.Parse(text);
        return parts;
    }

    private static IEnumerable<JsonNode> Cats() => (GameController.Instance?.AllSpawnCats ?? []).Select(cat => (JsonNode)new JsonObject
    {
        ["name"] = cat.Name,
        ["does"] = cat.catState.ToString(),
        ["busy"] = cat.isBusy,
        ["at"] = new JsonArray(MathF.Round(cat.Object.Position.X, 3), MathF.Round(cat.Object.Position.Z, 3)),
    });

    private static JsonArray Texts(IEnumerable<string> texts) => new([.. texts.Select(text => (JsonNode)text)]);
}
