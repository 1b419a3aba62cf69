using System.Reflection;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace LadleLane.Game;

/// <summary>Says which file holds a settings class.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class SingletonAssetPathAttribute(string assetPath) : Attribute
{
    public string RscPath => assetPath.Replace("Assets/Resources/", "").Replace(".asset", "");

    public string FullPath => assetPath + ".asset";
}

/// <summary>Settings of which there is one set: the game's own file, with the player's file of that name over it.</summary>
public abstract class SingletonAsset<T> : SingletonAssetBase where T : SingletonAsset<T>
{
    private static readonly JsonSerializerOptions reading = new()
    {
        IncludeFields = true,
        PropertyNameCaseInsensitive = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        RespectNullableAnnotations = true,
    };

    /// <summary>None when the class names no file, or there is none.</summary>
    public static T? Load()
    {
        if (typeof(T).GetCustomAttribute<SingletonAssetPathAttribute>(inherit: false) is not { } path) return null;
        var own = Read(Path.Combine(Assets.Root, "config", path.RscPath + ".json"));
        var players = Read(Preferences.PathOf(path.RscPath + ".json"));
        foreach (var (name, value) in players ?? []) (own ??= [])[name] = value?.DeepClone();
        return own.Deserialize<T>(reading);
    }

    public static bool IsExist() => false;

    public static void Make() { }

    public static T? Select() => null;

    /// <summary>A faulty file must not keep the game from starting: it is as if it were not there.</summary>
    private static JsonObject? Read(string? path)
    {
        if (!File.Exists(path)) return null;
        try
        {
            var settings = JsonSerializer.Deserialize<JsonObject>(File.ReadAllText(path), reading);
            settings.Deserialize<T>(reading); // Fails here, while only this file is lost, when a value is of the wrong kind.
            return settings;
        }
        catch (Exception failed) when (failed is JsonException or ArgumentException || SafeFile.IsRefusal(failed))
        {
            Log.Error($"{path} can't be read", failed);
            return null;
        }
    }
}
