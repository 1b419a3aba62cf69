using System.Text.Json;
using System.Text.Json.Nodes;

namespace LadleLane.Game;

/// <summary>Whoever knows the values of the day.</summary>
public interface IRemoteConfiguration
{
    /// <summary>None when there is no answer now: then it is asked again.</summary>
    Task<JsonObject?> Fetch();
}

/// <summary>A file beside the player's settings. Without it, or with one that can't be read, everything is as the game was made.</summary>
public sealed class ConfigurationFile : IRemoteConfiguration
{
    public const string Name = "Remote Config.json";

    public async Task<JsonObject?> Fetch()
    {
        var values = await OffThread.Run(Read);
        values["notification"] ??= WelcomeNotice.AsList();
        return values;
    }

    private static JsonObject Read()
    {
        if (Preferences.PathOf(Name) is not { } path || !File.Exists(path)) return [];
        try
        {
            return JsonNode.Parse(
                File.ReadAllText(path), documentOptions: new JsonDocumentOptions { AllowDuplicateProperties = false }) as JsonObject ?? [];
        }
        catch (Exception failed) when (failed is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"{path} can't be read", failed);
            return [];
        }
    }
}
