using System.Text.Json.Nodes;

namespace LadleLane.Engine;

/// <summary>Makes one node of an object file, with its behaviours and everything below it.</summary>
internal static class ObjectNode
{
    public static SceneObject Build(ObjectLayout node, List<Action> links)
    {
        var made = new SceneObject(node.Name ?? "") { Layer = (string?)node["layer"] ?? "" };
        Place(made, node);
        if ((bool?)node["active"] == false) made.SetActive(false);
        if (node["model"] is not null) AddBehaviour(made, "ModelView", ModelOf(node), links);
        if (node["behaviours"] is JsonObject behaviours)
            foreach (var (type, values) in behaviours) AddBehaviour(made, type, values as JsonObject, links);
        foreach (var child in node.Children) made.Add(Build(child, links));
        return made;
    }

    private static void Place(SceneObject made, ObjectLayout node)
    {
        if (node["at"] is { } at) made.LocalPosition = NodeValue.Vector(at);
        if (node["scale"] is { } scale) made.LocalScale = scale is JsonArray ? NodeValue.Vector(scale) : new Vector3((float)scale);
        if (node["turn"] is { } turn)
        {
            var degrees = turn is JsonArray ? NodeValue.Vector(turn) : new Vector3(0, (float)turn, 0);
            made.LocalRotation = Angles.ToRotation(degrees);
        }
    }

    private static JsonObject ModelOf(ObjectLayout node)
    {
        var values = new JsonObject { ["Model"] = node["model"]!.DeepClone() };
        if (node["material"] is { } material) values["Material"] = material.DeepClone();
        return values;
    }

    private static void AddBehaviour(SceneObject made, string typeName, JsonObject? values, List<Action> links)
    {
        if (BehaviourTypes.Find(typeName) is not { } type)
        {
            Log.Once(LogLevel.Warning, $"{made.Path} wants a behaviour '{typeName}' that does not exist");
            return;
        }
        var behaviour = made.AddBehaviour((Behaviour)Activator.CreateInstance(type)!);
        if (values is null) return;
        foreach (var (name, value) in values)
            links.Add(() => NodeValue.Set(behaviour, name, value));
    }
}
