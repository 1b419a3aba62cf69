using System.Text.Json;

namespace LadleLane.Game;

/// <summary>The publisher's small tools, under the publisher's names.</summary>
public static class KorvaUtil
{
    /// <summary>Writes JSON, whatever the name says. None when it can't be written.</summary>
    public static string? jsonStrToJsonObj(object? objJson)
    {
        try
        {
            return objJson is null ? "" : SaveJson.Write(objJson);
        }
        catch (Exception failed) when (failed is JsonException or NotSupportedException)
        {
            CDebug.Log("jsonStrToJsonObj json writer fail : " + failed.Message);
            return null;
        }
    }

    /// <summary>Reads JSON, whatever the name says. None when it can't be read.</summary>
    public static T? jsonObjToJsonStr<T>(string jsonData) where T : class
    {
        try
        {
            return ServerJson.Read<T>(jsonData);
        }
        catch (JsonException failed)
        {
            CDebug.Log("jsonToDataStr json parser fail : " + failed.Message);
            return null;
        }
    }

    public static string getDeviceUniqueId() => DeviceId.At(ProjectConfig.Instance.publisherUrl);

    public static int getHash(string org)
    {
        var multiplier = ProjectConfig.Instance.publisherHashSeed;
        var hash = 0u;
        foreach (var unit in org)
        {
            multiplier = BitOperations.RotateLeft(multiplier, 1);
            hash = unchecked(hash * multiplier + unit);
        }
        return unchecked((int)hash);
    }
}
