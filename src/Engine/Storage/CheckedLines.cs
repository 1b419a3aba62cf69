using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace LadleLane.Engine;

/// <summary>
/// One named value a line, each with its own checksum, and an empty line between them:
/// a damaged byte can take one value with it, but no other.
/// </summary>
internal static class CheckedLines
{
    private const int SumLength = 16;
    private const string End = "end";

    public static string Write(Dictionary<string, string> values)
    {
        var text = new StringBuilder();
        foreach (var (key, value) in values)
        {
            var entry = JsonSerializer.Serialize<string[]>([key, value]);
            text.Append(Sum(entry)).Append(entry).Append("\n\n");
        }
        return text.Append(End).ToString();
    }

    /// <summary>What can still be read, and whether that is all there was.</summary>
    public static (Dictionary<string, string> Values, bool Whole) Read(string text)
    {
        var lines = text.Split('\n', StringSplitOptions.RemoveEmptyEntries);
        var entries = lines.Select(ReadEntry).OfType<string[]>().ToArray();
        var whole = lines is [.., End] && entries.Length == lines.Length - 1;
        return (entries.DistinctBy(entry => entry[0]).ToDictionary(entry => entry[0], entry => entry[1]), whole);
    }

    /// <summary>None when it isn't a name and a value. A checksum that fits proves no more than that somebody has made one.</summary>
    private static string[]? ReadEntry(string line)
    {
        if (line.Length <= SumLength || Sum(line[SumLength..]) != line[..SumLength]) return null;
        try
        {
            return JsonSerializer.Deserialize<string?[]>(line[SumLength..]) is [{ } name, { } value] ? [name, value] : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    private static string Sum(string entry) =>
        Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(entry)))[..SumLength];
}
