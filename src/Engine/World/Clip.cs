using System.Text.Json;

namespace LadleLane.Engine;

/// <summary>A named movement: how each node leaves its rest, and what is called out on the way.</summary>
public sealed class Clip
{
    public required string Name { get; init; }
    public required float Length { get; init; }
    public bool Loop { get; init; }

    /// <summary>How often it goes round until what it shows is done.</summary>
    public int Rounds { get; init; } = 1;

    /// <summary>The longest that a fade from this clip to another may take: a cat that lingers in a long idle would slide off.</summary>
    public float Leave { get; init; } = float.MaxValue;

    public ClipNode[] Nodes { get; init; } = [];
    public (float Time, string Name)[] Events { get; init; } = [];

    public static Clip Read(string file)
    {
        using var text = JsonDocument.Parse(File.ReadAllBytes(file));
        var root = text.RootElement;
        var length = root.GetProperty("length").GetSingle();
        var loop = root.TryGetProperty("loop", out var loops) && loops.GetBoolean();
        return new Clip
        {
            Name = Path.GetFileNameWithoutExtension(file),
            Length = length,
            Loop = loop,
            Rounds = root.TryGetProperty("rounds", out var rounds) ? rounds.GetInt32() : 1,
            Leave = root.TryGetProperty("leave", out var leave) ? leave.GetSingle() : float.MaxValue,
            Nodes = root.TryGetProperty("nodes", out var nodes)
                ? [.. nodes.EnumerateObject().Select(node => ReadNode(node.Name, node.Value, loop ? length : 0))] : [],
            Events = root.TryGetProperty("events", out var events)
                ? [.. events.EnumerateArray().Select(one => (one[0].GetSingle(), one[1].GetString()!))] : [],
        };
    }

    private static ClipNode ReadNode(string name, JsonElement node, float period) =>
        new(name, ReadTrack(node, "turn", period), ReadTrack(node, "move", period), ReadTrack(node, "scale", period))
        {
            Jumps = node.TryGetProperty("jumps", out var jumps) && jumps.GetBoolean(),
        };

    private static Track? ReadTrack(JsonElement node, string kind, float period)
    {
        if (!node.TryGetProperty(kind, out var keys) || keys.GetArrayLength() == 0) return null;
        return new Track([.. keys.EnumerateArray().Select(ReadKey)], period);
    }

    private static (float, Vector3) ReadKey(JsonElement key) =>
        (key[0].GetSingle(), new Vector3(key[1].GetSingle(), key[2].GetSingle(), key[3].GetSingle()));
}

/// <summary>What a clip does with one node. Turns are degrees about x, y and z, as in object files.</summary>
public sealed record ClipNode(string Name, Track? Turn, Track? Move, Track? Scale)
{
    /// <summary>Goes from key to key and from clip to clip at once: eyes are open or closed, never in between.</summary>
    public bool Jumps { get; init; }

    public Pose At(float time) => new(
        Move is null ? Vector3.Zero : Value(Move, time),
        Turn is null ? Quaternion.Identity : Angles.ToRotation(Value(Turn, time)),
        Scale is null ? Vector3.One : Value(Scale, time));

    private Vector3 Value(Track track, float time) => Jumps ? track.Last(time) : track.At(time);
}
