using System.Globalization;

namespace LadleLane.Game;

/// <summary>Reads the game's tuning. What the table lacks is 0 or empty, so a feature goes on without it.</summary>
public static class DefaultUtil
{
    public static int GetDefaultIntValue(string key, int arrIndex = 0) =>
        int.TryParse(GetDefaultStringValue(key, arrIndex), NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : 0;

    public static float GetDefaultFloatValue(string key, int arrIndex = 0) =>
        float.TryParse(GetDefaultStringValue(key, arrIndex), NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : 0;

    public static string GetDefaultStringValue(string key, int arrIndex = 0) =>
        TableDataManager.dicDefaultInfo.TryGetValue(key, out var row) ? row.Data[arrIndex] ?? "" : "";
}
