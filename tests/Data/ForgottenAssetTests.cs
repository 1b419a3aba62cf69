using System.Text.RegularExpressions;

namespace LadleLane.Tests;

/// <summary>A house that stands nowhere was built for nobody, and nothing else would tell.</summary>
public sealed partial class ForgottenAssetTests
{
    private static readonly string[] kinds = ["animations", "effects", "materials", "models", "objects", "pictures", "pieces", "timelines"];

    /// <summary>Kept for developers and for other builds, or left out on purpose: the figure pays ten gems a second.</summary>
    private static readonly string[] kept = ["EquipmentLine", "g_ticket_", "Deco_Lucky_Cat"];

    [Fact]
    public void Whatever_was_made_is_named_by_code_or_a_row_or_by_what_is_named_itself()
    {
        var made = kinds.SelectMany(kind => Files($"assets/{kind}")).ToLookup(file => Words().Match(Path.GetFileName(file)).Value);
        var left = made.Select(files => files.Key).ToHashSet();
        var named = new Queue<string>([.. Files("src", "*.cs"), .. Files("assets/tables"), .. Files("assets/scenes")]);
        while (named.TryDequeue(out var file))
            foreach (var name in Words().Matches(File.ReadAllText(file)).SelectMany(word => Meant(word.Value.Replace("Photo_", ""))))
                foreach (var next in left.Remove(name) ? made[name] : []) named.Enqueue(next);
        Assert.Empty(left.Where(name => !kept.Any(name.StartsWith)).Order());

        // Code puts the other half behind an underscore, as in "Digit_7".
        string[] Meant(string word) =>
            word.EndsWith('_') ? [.. left.Where(name => name.StartsWith(word, StringComparison.Ordinal))] : [word];
    }

    private static IEnumerable<string> Files(string folder, string pattern = "*") =>
        Directory.EnumerateFiles(Path.Combine(TestGame.Root, folder), pattern, SearchOption.AllDirectories);

    [GeneratedRegex(@"\w+")]
    private static partial Regex Words();
}
