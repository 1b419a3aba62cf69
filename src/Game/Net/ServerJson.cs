using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace LadleLane.Game;

/// <summary>Reads what a server has written. What is missing is empty; what is of the wrong kind fails.</summary>
public static class ServerJson
{
    private static readonly JsonSerializerOptions options = new() { IncludeFields = true, AllowDuplicateProperties = false };

    /// <summary>A decrypted text may still end with the cipher's padding.</summary>
    public static T? Read<T>(string text) => JsonSerializer.Deserialize<T>(text.TrimEnd('\0'), options);

    /// <summary>Servers write ids now as texts, now as numbers.</summary>
    public static string? Text(JsonNode? value) => value?.AsValue().ToString();

    public static int Int(JsonNode? value) => value?.GetValue<int>() ?? 0;

    public static bool Flag(JsonNode? value) => value?.GetValue<bool>() ?? false;

    public static IEnumerable<JsonObject> Objects(JsonNode? array) =>
        (array ?? throw new JsonException("A list is missing")).AsArray()
            .Select(element => element as JsonObject ?? throw new JsonException("A list holds something that is no object"));

    /// <summary>In UTC; a text without a zone is the device's local time.</summary>
    public static DateTime Time(JsonNode? value) => TryTime(Text(value)) ?? throw new FormatException($"'{value}' is no time");

    public static DateTime? TryTime(string? text) =>
        DateTime.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.AssumeLocal | DateTimeStyles.AdjustToUniversal, out var time)
            ? time
            : null;

    /// <summary>One member by its name or its number. "1,2" is none, although .NET would add them up.</summary>
    public static T? Member<T>(string? text, bool ignoreCase = false) where T : struct, Enum =>
        Enum.TryParse<T>(text, ignoreCase, out var member) && Enum.IsDefined(member) && !text.Contains(',') ? member : null;
}
