using System.Text.Json;

namespace LadleLane.Engine;

/// <summary>A sound as the game asks for it: one name, one or more recordings that take turns.</summary>
public sealed class SoundGroup
{
    public required string Name { get; init; }
    public string Bus { get; init; } = "SFX";

    /// <summary>File names without ending; the group's own name when none is given.</summary>
    public string[] Files { get; init; } = [];
    public float Volume { get; init; } = 1;
    public bool Loop { get; init; }

    /// <summary>Only one of its sounds at a time: a new one ends the older.</summary>
    public bool Alone { get; set; }

    /// <summary>Long pieces are read while they play instead of being kept.</summary>
    public bool Streamed { get; init; }

    internal int Turn { get; set; }

    public string NextFile() => Files.Length == 0 ? Name : Files[Turn++ % Files.Length];

    /// <summary>All groups of a folder's groups*.json files, by name.</summary>
    public static Dictionary<string, SoundGroup> ReadAll(string folder)
    {
        var groups = new Dictionary<string, SoundGroup>();
        if (!Directory.Exists(folder)) return groups;
        foreach (var file in Directory.EnumerateFiles(folder, "groups*.json").Order(StringComparer.Ordinal))
            foreach (var group in Read(file))
                groups[group.Name] = group;
        return groups;
    }

    private static SoundGroup[] Read(string file)
    {
        var options = new JsonSerializerOptions { PropertyNameCaseInsensitive = true, ReadCommentHandling = JsonCommentHandling.Skip };
        try
        {
            return JsonSerializer.Deserialize<SoundGroup[]>(File.ReadAllText(file), options) ?? [];
        }
        catch (Exception failed) when (failed is JsonException or IOException)
        {
            Log.Once(LogLevel.Error, $"{file} can't be read: {failed.Message}");
            return [];
        }
    }
}
