using System.Text;
using System.Text.Json;

namespace LadleLane.Game;

/// <summary>Turns the text of a table into its rows. What is wrong in it is said with the row and the column.</summary>
public static class Converter
{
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
        var reader = new Utf8JsonReader(json);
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
}
