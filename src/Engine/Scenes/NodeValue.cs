using System.Collections;
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace LadleLane.Engine;

/// <summary>Gives a behaviour the values written in an object file; "@path" means another object, seen from this one.</summary>
internal static class NodeValue
{
    /// <summary>Those of a type itself: looked for with what it inherits, private ones of its bases would be missing.</summary>
    private const BindingFlags OwnMember =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.IgnoreCase | BindingFlags.DeclaredOnly;

    private static readonly JsonSerializerOptions plain = new()
    {
        PropertyNameCaseInsensitive = true,
        IncludeFields = true,
        Converters = { new JsonStringEnumConverter() },
    };

    public static Vector3 Vector(JsonNode node) => new((float)node[0]!, (float)node[1]!, (float)node[2]!);

    public static void Set(Behaviour behaviour, string name, JsonNode? value)
    {
        var type = behaviour.GetType();
        try
        {
            if (FindProperty(type, name) is { } property)
                property.SetValue(behaviour, Read(behaviour.Object, property.PropertyType, value));
            else if (FindField(type, name) is { } field) field.SetValue(behaviour, Read(behaviour.Object, field.FieldType, value));
            else Log.Once(LogLevel.Warning, $"{behaviour.Object.Path}: {type.Name} has no '{name}'");
        }
        catch (Exception failed)
        {
            Log.Once(LogLevel.Error, $"{behaviour.Object.Path}: {type.Name}.{name} can't take {value?.ToJsonString()}: {failed.Message}");
        }
    }

    private static PropertyInfo? FindProperty(Type? type, string name)
    {
        for (; type is not null; type = type.BaseType)
            if (type.GetProperty(name, OwnMember) is { CanWrite: true } found) return found;
        return null;
    }

    private static FieldInfo? FindField(Type? type, string name)
    {
        for (; type is not null; type = type.BaseType)
            if (type.GetField(name, OwnMember) is { } found) return found;
        return null;
    }

    private static object? Read(SceneObject from, Type type, JsonNode? value)
    {
        if (value is null) return null;
        if (value is JsonValue text && text.TryGetValue<string>(out var address) && type != typeof(string) && !type.IsEnum)
        {
            if (address.StartsWith("@*")) return List(type, Many(from, address[2..]).Select(found => Part(found, ElementOf(type))));
            if (!address.StartsWith('@')) return Assets.Load(type, address);
            return type == typeof(SceneObject) ? OneOrEmpty(from, address[1..]) : Part(One(from, address[1..]), type);
        }
        if (type == typeof(Vector3)) return Vector(value);
        if (type == typeof(Vector2)) return new Vector2((float)value[0]!, (float)value[1]!);
        if (value is JsonArray list && ElementOf(type) is { } element && !element.IsPrimitive)
            return List(type, list.Select(item => Read(from, element, item)));
        return value.Deserialize(type, plain);
    }

    private static SceneObject One(SceneObject from, string path) =>
        path == "" ? from : from.Find(path) ?? throw new KeyNotFoundException($"nothing stands at '{path}'");

    /// <summary>A link to a missing object gets an empty object, so that the behaviour still runs.</summary>
    private static SceneObject OneOrEmpty(SceneObject from, string path)
    {
        if (path == "" || from.Find(path) is not null) return One(from, path);
        Log.Once(LogLevel.Error, $"{from.Path}: nothing stands at '{path}'; an empty thing takes its place");
        return from.Add(new SceneObject(path));
    }

    /// <summary>All children of the object at the path.</summary>
    private static IEnumerable<SceneObject> Many(SceneObject from, string path) => One(from, path).Children;

    private static object? Part(SceneObject found, Type type)
    {
        if (type.IsInstanceOfType(found)) return found;
        return found.Behaviours.FirstOrDefault(type.IsInstanceOfType)
            ?? throw new KeyNotFoundException($"{found.Path} has no {type.Name}");
    }

    private static Type ElementOf(Type type) =>
        type.IsArray ? type.GetElementType()! : type.IsGenericType ? type.GetGenericArguments()[0] : typeof(object);

    private static object List(Type type, IEnumerable<object?> items)
    {
        var list = (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(ElementOf(type)))!;
        foreach (var item in items) list.Add(item);
        if (!type.IsArray) return list;
        var array = Array.CreateInstance(ElementOf(type), list.Count);
        list.CopyTo(array, 0);
        return array;
    }
}
