using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace LadleLane.Game;

/// <summary>Turns the text of a table into its rows. What is wrong in it is said with the row and the column.</summary>
public static class Converter
{
    public static JsonSerializerOptions Settings => RowReaders.Default.Options;

    public static Table<T> Read<T>(string text) where T : class
    {
        var table = new Table<T>();
        Read(Encoding.UTF8.GetBytes(text), table);
        return table;
    }

    /// <summary>Adds the rows of one file to a table; a key that stands twice is an error.</summary>
    public static void Read<T>(ReadOnlySpan<byte> json, Table<T> table) where T : class
    {
        var rowReader = (JsonTypeInfo<T>)Settings.GetTypeInfo(typeof(T));
        var reader = new Utf8JsonReader(json);
        if (!reader.Read() || reader.TokenType != JsonTokenType.StartObject)
            throw new JsonException("A table is one JSON object of rows");
        while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
            ReadRow(ref reader, rowReader, table);
        if (reader.Read()) throw new JsonException("Something follows after the table's last row");
    }

    private static void ReadRow<T>(ref Utf8JsonReader reader, JsonTypeInfo<T> rowReader, Table<T> table) where T : class
    {
        var key = reader.GetString()!;
        reader.Read();
        if (reader.TokenType != JsonTokenType.StartObject) throw new JsonException($"Row \"{key}\" is not a JSON object");
        var row = ReadRow(ref reader, rowReader, key);
        if (!table.TryAdd(key, row)) throw new JsonException($"Row \"{key}\" stands twice");
    }

    private static T ReadRow<T>(ref Utf8JsonReader reader, JsonTypeInfo<T> rowReader, string key) where T : class
    {
        try
        {
            return JsonSerializer.Deserialize(ref reader, rowReader)!;
        }
        catch (JsonException wrong)
        {
            throw new JsonException($"Row \"{key}\": {wrong.Message}", wrong);
        }
    }
}
