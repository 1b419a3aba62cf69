using System.Text.Json;
using System.Text.Json.Serialization;

namespace LadleLane.Engine;

/// <summary>The little pictures that effects are made of. An effect's file names one, and the renderer paints it.</summary>
public enum ParticleShape { Puff, Dot, Coin, Heart, Sparkle, Star, Note, Leaf, Petal, Drop }

/// <summary>How a small effect looks and moves. Pairs are the least and the most that one particle may get.</summary>
public sealed class ParticleEffect
{
    private static readonly JsonSerializerOptions reading = new()
    {
        PropertyNameCaseInsensitive = true,
        Converters = { new JsonStringEnumConverter(), new NamedColour() },
    };

    public ParticleShape Shape { get; init; }

    /// <summary>Particles a second, and how many at once at the start.</summary>
    public float Rate { get; init; }
    public int Burst { get; init; }

    /// <summary>Seconds that it gives off particles; 0 goes on until it is stopped.</summary>
    public float Seconds { get; init; }

    public float[] Life { get; init; } = [1, 1];
    public float[] Size { get; init; } = [0.1f, 0.1f];

    /// <summary>The size at the end of a particle's life, against its first.</summary>
    public float Grow { get; init; } = 1;

    /// <summary>Where particles begin: a flat ring or disc of this radius about the object.</summary>
    public float Radius { get; init; }

    /// <summary>They leave that ring on all sides, upright as on a picture, and keep what is inside it in sight.</summary>
    public bool Upright { get; init; }

    public float[] Speed { get; init; } = [0, 0];

    /// <summary>0 goes straight up, 90 in every direction of the ground.</summary>
    public float Spread { get; init; } = 20;

    /// <summary>Pull downwards, and the share of speed lost each second.</summary>
    public float Gravity { get; init; }
    public float Drag { get; init; }

    /// <summary>Degrees a second, to either side.</summary>
    public float Spin { get; init; }

    /// <summary>How far it sways to the sides.</summary>
    public float Sway { get; init; }

    public float Alpha { get; init; } = 1;

    /// <summary>Each particle takes one of them, or goes through them in its life.</summary>
    public uint[] Colours { get; init; } = [0xFFFFFF];
    public bool Changes { get; init; }

    public static ParticleEffect Read(string file) =>
        JsonSerializer.Deserialize<ParticleEffect>(File.ReadAllBytes(file), reading)!;

    private sealed class NamedColour : JsonConverter<uint>
    {
        public override uint Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
            NamedColours.Of(reader.GetString()!);

        public override void Write(Utf8JsonWriter writer, uint value, JsonSerializerOptions options) =>
            writer.WriteStringValue($"{value:X6}");
    }
}
