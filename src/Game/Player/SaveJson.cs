using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace LadleLane.Game;

/// <summary>The one way in which the player's records become text: members under their own names, in their order.</summary>
public static class SaveJson
{
    private static readonly JsonSerializerOptions options = new()
    {
        IncludeFields = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        // One impossible number must never keep a whole part from being saved.
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { KeepDefaultsForNull } },
    };

    public static string Write<T>(T value) => JsonSerializer.Serialize(value, options);

    public static T Read<T>(string text) where T : class =>
        JsonSerializer.Deserialize<T>(text, options) ?? throw new JsonException("There is nothing in it");

    public static List<T> ReadList<T>(string text) where T : class
    {
        var list = Read<List<T>>(text);
        list.RemoveAll(static record => record is null);
        return list;
    }

    /// <summary>A list that stands as a text inside another; there may be none.</summary>
    public static List<T> ReadNested<T>(string? text) where T : class =>
        string.IsNullOrWhiteSpace(text) ? [] : ReadList<T>(text);

    /// <summary>A member that stands there as null counts as missing, so that no rule ever meets a null list or text.</summary>
    private static void KeepDefaultsForNull(JsonTypeInfo record)
    {
        foreach (var member in record.Properties)
        {
            if (member.PropertyType.IsValueType || member.Set is not { } set) continue;
            member.Set = (owner, value) =>
            {
                if (value is not null) set(owner, value);
            };
        }
    }
}
