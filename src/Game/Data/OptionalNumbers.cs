/*
 * Reads JSON numbers and turns null into 0, for columns that opt in through JsonConverter, as the
 * ramen rows do with OptionalInt.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace LadleLane.Game;

/// <summary>For number columns that may be left empty: null counts as 0 there, elsewhere it is an error.</summary>
internal sealed class OptionalInt : JsonConverter<int>
{
    /// <summary>
    /// Without this the serializer refuses null for an int by itself, and Read does not get to see
    /// it.
    /// </summary>
    public override bool HandleNull => true;

    public override int Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
        reader.TokenType == JsonTokenType.Null ? 0 : reader.GetInt32();

    /// <summary>
    /// Read keeps no trace of a null, so a column that was empty is written back as 0.
    /// </summary>
    public override void Write(Utf8JsonWriter writer, int value, JsonSerializerOptions options) => writer.WriteNumberValue(value);
}

internal sealed class OptionalFloat : JsonConverter<float>
{
    public override bool HandleNull => true;

    public override float Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
        reader.TokenType == JsonTokenType.Null ? 0 : reader.GetSingle();

    public override void Write(Utf8JsonWriter writer, float value, JsonSerializerOptions options) => writer.WriteNumberValue(value);
}
