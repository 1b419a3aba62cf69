using System.Text.Json;
using System.Text.Json.Nodes;

namespace LadleLane.Engine;

/// <summary>Reads objects and scenes that are laid out in text: a tree of named nodes with their places and behaviours.</summary>
public static class ObjectFile
{
    private static readonly JsonDocumentOptions reading = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };
    private static readonly Dictionary<string, JsonObject> used = [];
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
        var name = System.IO.Path.GetFileNameWithoutExtension(file);
        node["name"] ??= name;
        return new ObjectTemplate(name, () => BuildOrEmpty(node, file, name));
    }

    /// <summary>Some mistakes show only when the thing is made, such as a word where its place should stand.</summary>
    private static SceneObject BuildOrEmpty(JsonObject node, string file, string name)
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

    private static SceneObject Build(JsonObject node)
    {
        var links = new List<Action>();
        var made = ObjectNode.Build(node, links);
        foreach (var link in links) link();
        return made;
    }

    private static JsonObject Parse(string file) =>
        JsonNode.Parse(File.ReadAllText(file), documentOptions: reading) as JsonObject
        ?? throw new JsonException("it must hold one object");

    /// <summary>Puts the file that a node uses below what the node says itself.</summary>
    private static JsonObject Resolve(JsonObject node)
    {
        if ((string?)node["use"] is { } address)
        {
            node.Remove("use");
            node = Merge((JsonObject)Used(address).DeepClone(), node);
        }
        if (node["children"] is JsonArray children)
            node["children"] = new JsonArray([.. children.Select(child => (JsonNode)Resolve((JsonObject)child!.DeepClone()))]);
        return node;
    }

    /// <summary>A missing or broken piece leaves a gap, and what uses it stands all the same.</summary>
    private static JsonObject Used(string address)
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
            return used[address] = [];
        }
        finally
        {
            opened.Remove(address);
        }
    }

    private static JsonObject Merge(JsonObject under, JsonObject over)
    {
        foreach (var (key, value) in over)
            under[key] = (under[key], value) switch
            {
                (JsonObject a, JsonObject b) => Merge((JsonObject)a.DeepClone(), b),
                (JsonArray a, JsonArray b) when key == "children" => MergeChildren(a, b),
                _ => value?.DeepClone(),
            };
        return under;
    }

    private static JsonArray MergeChildren(JsonArray under, JsonArray over)
    {
        var all = (JsonArray)under.DeepClone();
        foreach (var child in over.Cast<JsonObject>())
        {
            var index = all.ToList().FindIndex(node => (string?)node!["name"] is { } name && name == (string?)child["name"]);
            if (index < 0) all.Add(child.DeepClone());
            else all[index] = Merge((JsonObject)all[index]!.DeepClone(), child);
        }
        return all;
    }
}

/// <summary>A whole scene as it is laid out in its file.</summary>
public sealed record SceneTemplate(ObjectTemplate Root);
