/*
 * Matches the JSON properties of a row to the public instance fields of its class by reflection.
 * Converter makes one instance per read and calls Fill for each row, passing its own reader by
 * ref. Each method must therefore leave that reader on the last token of the value it consumed, or
 * the rows after it are misread.
 */
using System.Reflection;
using System.Text.Json;

namespace LadleLane.Game;

/// <summary>
/// The columns of a row class. They are filled by hand, because a serializer for 65 classes would have to be
/// compiled at every start, which takes longer than all the reading.
/// </summary>
public sealed class Columns
{
    private readonly Dictionary<string, FieldInfo> fields = new(StringComparer.OrdinalIgnoreCase);

    public Columns(Type row)
    {
        // RequiredCatPoint becomes required_cat_point. Two names that differ only in case collide,
        // and Add throws.
        foreach (var field in row.GetFields(BindingFlags.Public | BindingFlags.Instance)) fields.Add(NameOf(field), field);
    }

    public IEnumerable<(string Name, FieldInfo Field)> All => fields.Select(column => (column.Key, column.Value));

    /// <summary>
    /// Starts on the row's key and ends on its closing brace, from where Converter reads on. A
    /// column that is left out keeps the field's initial value; only a written null is checked.
    /// </summary>
    public void Fill(object row, string key, ref Utf8JsonReader reader)
    {
        reader.Read();
        if (reader.TokenType != JsonTokenType.StartObject) throw new JsonException($"Row \"{key}\" is not a JSON object");
        while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
        {
            var name = reader.GetString()!;
            reader.Read();
            if (fields.TryGetValue(name, out var field)) Fill(row, key, field, ref reader);
            else reader.Skip();
        }
    }

    private static void Fill(object row, string key, FieldInfo field, ref Utf8JsonReader reader)
    {
        try
        {
            if (reader.TokenType != JsonTokenType.Null) field.SetValue(row, Value(field.FieldType, ref reader));
            else if (field.FieldType.IsValueType && !field.IsDefined(typeof(OptionalAttribute)))
                throw new FormatException("It can't be empty.");
        }
        catch (Exception wrong) when (wrong is InvalidOperationException or FormatException)
        {
            // GetInt32 throws InvalidOperationException on "5" and FormatException on 1.5, and
            // both gain the row and column here. A JsonException from broken syntax passes
            // unchanged.
            throw new JsonException($"Row \"{key}\", column \"{NameOf(field)}\": {wrong.Message}", wrong);
        }
    }

    /// <summary>
    /// Anything but these five types is taken for an array, so a field of type long or of an enum
    /// needs its own branch.
    /// </summary>
    private static object? Value(Type type, ref Utf8JsonReader reader) =>
        type == typeof(string) ? reader.GetString()
        : type == typeof(int) ? reader.GetInt32()
        : type == typeof(float) ? reader.GetSingle()
        : type == typeof(double) ? reader.GetDouble()
        : type == typeof(bool) ? reader.GetBoolean()
        : List(type.GetElementType()!, ref reader);

    private static Array List(Type type, ref Utf8JsonReader reader)
    {
        if (reader.TokenType != JsonTokenType.StartArray) throw new FormatException("It must be a list.");
        var values = new List<object?>();
        while (reader.Read() && reader.TokenType != JsonTokenType.EndArray) values.Add(Value(type, ref reader));
        // A field of type int[] takes no object[], hence the typed copy.
        var list = Array.CreateInstance(type, values.Count);
        for (var i = 0; i < values.Count; i++) list.SetValue(values[i], i);
        return list;
    }

    private static string NameOf(FieldInfo field) =>
        field.GetCustomAttribute<ColumnAttribute>()?.Name ?? JsonNamingPolicy.SnakeCaseLower.ConvertName(field.Name);
}
