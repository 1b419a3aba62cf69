using System.Globalization;
using System.Text;

namespace LadleLane.Engine;

/// <summary>Small settings by key. Changes stay in memory until they are saved.</summary>
public sealed class PreferencesFile
{
    private const string Name = "preferences.txt";

    private string? folder;
    private readonly Dictionary<string, string> values = [];
    private readonly Dictionary<string, string> copy = [];

    /// <param name="folder">None keeps everything in memory.</param>
    public PreferencesFile(string? folder)
    {
        this.folder = folder;
        if (folder is null) return;
        (values, var whole) = Read(folder, Name);
        if (whole) return;
        if (File.Exists(Path.Combine(folder, Name))) Log.Warn($"{Name} is damaged: what can't be read falls back to its default");
        copy = Read(folder, SafeFile.CopyOf(Name)).Values;
    }

    public bool HasKey(string key) => values.ContainsKey(key);

    public string GetString(string key, string missing = "") => values.GetValueOrDefault(key, missing);

    public int GetInt(string key, int missing = 0) =>
        int.TryParse(GetString(key), NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : missing;

    public float GetFloat(string key, float missing = 0) =>
        float.TryParse(GetString(key), NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : missing;

    public void SetString(string key, string value) => values[key] = value;

    public void SetInt(string key, int value) => values[key] = value.ToString(CultureInfo.InvariantCulture);

    public void SetFloat(string key, float value) => values[key] = value.ToString(CultureInfo.InvariantCulture);

    public void DeleteKey(string key) => values.Remove(key);

    public void DeleteAll() => values.Clear();

    /// <summary>For the few values that must outlive their file: what they were before its last change. Else empty.</summary>
    public string Rescue(string key) => copy.GetValueOrDefault(key, "");

    public void Save()
    {
        if (folder is null) return;
        try
        {
            SafeFile.Write(folder, Name, Encoding.UTF8.GetBytes(CheckedLines.Write(values)));
        }
        catch (Exception failed) when (SafeFile.IsRefusal(failed))
        {
            Log.Error("The settings can't be saved", failed);
        }
    }

    /// <summary>Saves twice, so that the copy keeps nothing that was deleted. From then on, changes stay in memory.</summary>
    public void SaveForTheLastTime()
    {
        Save();
        Save();
        folder = null;
    }

    private static (Dictionary<string, string> Values, bool Whole) Read(string folder, string name)
    {
        try
        {
            var path = SafeFile.Find(folder, name);
            return File.Exists(path) ? CheckedLines.Read(File.ReadAllText(path)) : ([], false);
        }
        catch (Exception failed) when (SafeFile.IsRefusal(failed))
        {
            return ([], false);
        }
    }
}
