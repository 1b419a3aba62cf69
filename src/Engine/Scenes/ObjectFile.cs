using System.Text.Json;
using System.Text.Json.Nodes;

namespace LadleLane.Engine;

/// <summary>Reads objects and scenes that are laid out in text: a tree of named nodes with their places and behaviours.</summary>
public static class ObjectFile
{
    private static readonly JsonDocumentOptions reading = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };
    private static readonly Dictionary<string, ObjectLayout> used = [];
    private static readonly HashSet<string> opened = [];

    public static void RegisterKinds()
    {
        used.Clear();
        Assets.Register("objects", Read);
        Assets.Register("scenes", file => new SceneTemplate(Read(file)));
    }

    public static ObjectTemplate Read(string file)
    {
        var node = Resolve(Parse(file));
        var name = Path.GetFileNameWithoutExtension(file);
        if (node.Name is null) node = node.With("name", name);
        return new ObjectTemplate(name, () => BuildOrEmpty(node, file, name));
    }

    /// <summary>Some mistakes show only when the thing is made, such as a word where its place should stand.</summary>
    private static SceneObject BuildOrEmpty(ObjectLayout node, string file, string name)
    {
        try
        {
            return Build(node);
        }
        catch (Exception failed)
        {
            Log.Once(LogLevel.Error, $"{file} can't be made: {failed.Message}");
            return new SceneObject(name);
        }
    }

    private static SceneObject Build(ObjectLayout node)
    {
        var links = new List<Action>();
        var made = ObjectNode.Build(node, links);
        foreach (var link in links) link();
        return made;
    }

    private static ObjectLayout Parse(string file) => ObjectLayout.Of(
        JsonNode.Parse(File.ReadAllText(file), documentOptions: reading) as JsonObject
        ?? throw new JsonException("it must hold one object"));

    /// <summary>Puts the file that a node uses below what the node says itself.</summary>
    private static ObjectLayout Resolve(ObjectLayout node)
    {
        if ((string?)node["use"] is { } address) node = node.With("use", null).Over(Used(address));
        return node.With(Array.ConvertAll(node.Children, Resolve));
    }

    /// <summary>A missing or broken piece leaves a gap, and what uses it stands all the same.</summary>
    private static ObjectLayout Used(string address)
    {
        if (used.TryGetValue(address, out var known)) return known;
        var file = Assets.FileOf<ObjectTemplate>(address);
        try
        {
            if (!opened.Add(address)) throw new JsonException("it uses itself");
            return used[address] = Resolve(Parse(file ?? throw new JsonException("there is no such object file")));
        }
        catch (Exception failed)
        {
            Log.Once(LogLevel.Error, $"{file ?? address} can't be read: {failed.Message}");
            return used[address] = ObjectLayout.Empty;
        }
        finally
        {
            opened.Remove(address);
        }
    }
}
