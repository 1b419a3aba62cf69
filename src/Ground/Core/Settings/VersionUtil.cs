using System.Globalization;

namespace LadleLane.Game;

public static class VersionUtil
{
    /// <summary>Whether a version is newer than this game. One that can't be read is not.</summary>
    public static bool IsRequireUpdate(string? version) => IsNewer(version, GameInfo.Version);

    public static int[] GetArrVersion(string version) =>
        [.. version.Split('.').Select(part => int.Parse(part, CultureInfo.InvariantCulture))];

    /// <summary>Three numbers count, and the first that differs decides.</summary>
    public static bool IsNewer(string? version, string than)
    {
        try
        {
            var (given, own) = (GetArrVersion(version ?? ""), GetArrVersion(than));
            for (var i = 0; i < 3; i++)
                if (given[i] != own[i]) return given[i] > own[i];
            return false;
        }
        catch (Exception failed) when (failed is FormatException or OverflowException or IndexOutOfRangeException)
        {
            return false;
        }
    }
}
