using System.Text.Json;

namespace LadleLane.Game;

/// <summary>Keeps whole values among the plain settings, written as JSON under a name or the name of their type.</summary>
public static class PreferenceUtil
{
    private static readonly JsonSerializerOptions json = new() { IncludeFields = true };

    public static bool HasKey<T>() => Preferences.File.HasKey(typeof(T).Name);

    public static void Save<T>(T value) => SaveAs(typeof(T).Name, value);

    /// <summary>A new one when nothing is kept.</summary>
    public static T Load<T>() where T : new() => LoadAs<T>(typeof(T).Name);

    public static void SaveList<T>(string key, List<T> list) => SaveAs(key, list);

    public static List<T> LoadList<T>(string key) => LoadAs<List<T>>(key);

    public static void SaveDict<TKey, TValue>(string key, Dictionary<TKey, TValue> map) where TKey : notnull => SaveAs(key, map);

    public static Dictionary<TKey, TValue> LoadDict<TKey, TValue>(string key) where TKey : notnull => LoadAs<Dictionary<TKey, TValue>>(key);

    private static void SaveAs<T>(string key, T value) => Preferences.File.SetString(key, JsonSerializer.Serialize(value, json));

    private static T LoadAs<T>(string key) where T : new() =>
        Preferences.File.GetString(key) is { Length: > 0 } text ? JsonSerializer.Deserialize<T>(text, json) ?? new T() : new T();
}
