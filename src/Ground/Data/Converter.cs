using System.Text;
using System.Text.Json;

namespace LadleLane.Game;

/// <summary>Turns the text of a table into its rows. What is wrong in it is said with the row and the column.</summary>
public static class Converter
{
    /// <summary>Tables are edited by hand, and a comma left behind the last row should not keep the game from starting.</summary>
    public static JsonReaderOptions Settings { get; } = new() { AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip };

    public static Table<T> Read<T>(string text) where T : class, new()
    {
        var table = new Table<T>();
        Read(Encoding.UTF8.GetBytes(text), table);
        return table;
    }

    /// <summary>Adds the rows of one file to a table; a key that stands twice is an error.</summary>
    public static void Read<T>(ReadOnlySpan<byte> json, Table<T> table) where T : class, new()
    {
        var columns = new Columns(typeof(T));
        var reader = new Utf8JsonReader(WithoutMark(json), Settings);
        if (!reader.Read() || reader.TokenType != JsonTokenType.StartObject)
            throw new JsonException("A table is one JSON object of rows");
        while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
        {
            var key = reader.GetString()!;
            var row = new T();
            columns.Fill(row, key, ref reader);
            if (!table.TryAdd(key, row)) throw new JsonException($"Row \"{key}\" stands twice");
        }
        reader.Read();
    }

    /// <summary>The rows as they are written, for whoever needs more than their values.</summary>
    public static JsonElement Written(ReadOnlySpan<byte> json)
    {
        var reader = new Utf8JsonReader(WithoutMark(json), Settings);
        return JsonElement.ParseValue(ref reader);
    }

    /// <summary>Some editors begin a file with a mark that says it is UTF-8.</summary>
    private static ReadOnlySpan<byte> WithoutMark(ReadOnlySpan<byte> json) =>
        json.StartsWith(Encoding.UTF8.Preamble) ? json[Encoding.UTF8.Preamble.Length..] : json;
}
