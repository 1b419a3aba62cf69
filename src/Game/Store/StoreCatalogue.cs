using System.Text.Json;

namespace LadleLane.Game;

/// <summary>What our own store sells: all files of assets/store, so that every feature can bring its products.</summary>
public static class StoreCatalogue
{
    public const string Currency = "USD";

    /// <param name="Title">The id of a text.</param>
    public sealed record Entry(string Title, decimal Price);

    public static Dictionary<string, Entry> Read() =>
        Directory.GetFiles(Path.Combine(Assets.Root, "store"), "*.json")
            .Order(StringComparer.Ordinal)
            .SelectMany(file => JsonSerializer.Deserialize<Dictionary<string, Entry>>(File.ReadAllBytes(file), JsonSerializerOptions.Web)!)
            .ToDictionary();
}
