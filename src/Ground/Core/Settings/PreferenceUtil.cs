using System.Text.Json;

namespace LadleLane.Game;

/// <summary>A setting's name: a text, or the member of an enum that is called like it.</summary>
public readonly record struct PreferenceKey(string Name)
{
    public static implicit operator PreferenceKey(string name) => new(name);

    public static implicit operator PreferenceKey(Enum member) => new(member.ToString());
}

/// <summary>The plain settings, and whole values among them, written as JSON under a name or the name of their type.</summary>
public static class PreferenceUtil
{
    private static readonly JsonSerializerOptions json = new() { IncludeFields = true };

    public static void SaveString(PreferenceKey key, string value) => Preferences.File.SetString(key.Name, value);

    public static void SaveInt(PreferenceKey key, int value) => Preferences.File.SetInt(key.Name, value);

    public static void SaveFloat(PreferenceKey key, float value) => Preferences.File.SetFloat(key.Name, value);

    public static string LoadString(PreferenceKey key, string missing = "") => Preferences.File.GetString(key.Name, missing);

    public static int LoadInt(PreferenceKey key, int missing = 0) => Preferences.File.GetInt(key.Name, missing);

    public static float LoadFloat(PreferenceKey key, float missing = 0) => Preferences.File.GetFloat(key.Name, missing);

    public static bool HasKey(PreferenceKey key) => Preferences.File.HasKey(key.Name);

    public static void Save(PreferenceKey key, string json) => SaveString(key, json);

    /// <summary>None when nothing is kept.</summary>
    public static string? Load(PreferenceKey key) => LoadString(key) is { Length: > 0 } text ? text : null;

    public static bool HasKey<T>() => HasKey(typeof(T).Name);

    public static void Save<T>(T value) => Save(typeof(T).Name, JsonSerializer.Serialize(value, json));

    /// <summary>A new one when nothing is kept.</summary>
    public static T Load<T>() where T : new() =>
        Load(typeof(T).Name) is { } text ? JsonSerializer.Deserialize<T>(text, json) ?? new T() : new T();

    public static void SaveList<T>(PreferenceKey key, List<T> list) => SaveBytes(key, list);

    public static List<T> LoadList<T>(PreferenceKey key) => LoadBytes<List<T>>(key);

    public static void SaveDict<TKey, TValue>(PreferenceKey key, Dictionary<TKey, TValue> map) where TKey : notnull => SaveBytes(key, map);

    public static Dictionary<TKey, TValue> LoadDict<TKey, TValue>(PreferenceKey key) where TKey : notnull =>
        LoadBytes<Dictionary<TKey, TValue>>(key);

    private static void SaveBytes<T>(PreferenceKey key, T value) =>
        Save(key, Convert.ToBase64String(JsonSerializer.SerializeToUtf8Bytes(value, json)));

    private static T LoadBytes<T>(PreferenceKey key) where T : new() =>
        Load(key) is { } text ? JsonSerializer.Deserialize<T>(Convert.FromBase64String(text), json) ?? new T() : new T();
}
