using System.Text.Json;

namespace LadleLane.Engine;

/// <summary>A named movement: how each node leaves its rest, and what is called out on the way.</summary>
public sealed class Clip
{
    public required string Name { get; init; }
    public required float Length { get; init; }
    public bool Loop { get; init; }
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
            Name = System.IO.Path.GetFileNameWithoutExtension(file),
            Length = length,
            Loop = loop,
            Nodes = root.TryGetProperty("nodes", out var nodes)
                ? [.. nodes.EnumerateObject().Select(node => ReadNode(node.Name, node.Value, loop ? length : 0))] : [],
            Events = root.TryGetProperty("events", out var events)
                ? [.. events.EnumerateArray().Select(one => (one[0].GetSingle(), one[1].GetString()!))] : [],
        };
    }

    private static ClipNode ReadNode(string name, JsonElement node, float period) =>
        new(name, ReadTrack(node, "turn", period), ReadTrack(node, "move", period), ReadTrack(node, "scale", period));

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
    public Pose At(float time) => new(
        Move?.At(time) ?? Vector3.Zero,
        Turn is null ? Quaternion.Identity : Angles.ToRotation(Turn.At(time)),
        Scale?.At(time) ?? Vector3.One);
}
