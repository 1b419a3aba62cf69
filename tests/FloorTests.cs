using System.Text.RegularExpressions;

namespace LadleLane.Tests;

/// <summary>The game's folders stand on floors, and a file names only what lies below it. So a feature can be read, changed or taken out alone.</summary>
public partial class FloorTests
{
    /// <summary>From the bottom up. Folders of one floor don't know each other either.</summary>
    private static readonly string[][] floors =
    [
        ["Abilities"], ["Services"], ["Player"], ["Ui"], ["Net"], ["Store"], ["Restaurant"],
        ["Areas", "Events", "LiveOps", "Minigames", "Progression", "Shop", "Visitors"],
        ["Lessons"], ["App"], ["Host"],
    ];

    /// <summary>Arrows that would be harder to read the other way round. This list only gets shorter.</summary>
    private static readonly HashSet<string> known =
    [
        // An operator's gift, and the shop's shelf of animal friends, follow the friends' own rules.
        "Net -> Visitors", "Shop -> Visitors",

        // The player's records of a season event are written in its terms.
        "Player -> Events",

        // The street carries its areas, and stays asleep while the title stands before it.
        "Restaurant -> Areas", "Restaurant -> App",

        "Ui -> Areas", "Visitors -> Progression",
    ];

    private readonly Dictionary<string, string> files;
    private readonly ILookup<string, string> folderOfType;

    public FloorTests()
    {
        var game = Path.Combine(TestGame.Root, "src", "Game");
        files = Directory.EnumerateFiles(game, "*.cs", SearchOption.AllDirectories)
            .Select(path => Path.GetRelativePath(game, path).Replace('\\', '/'))
            .Where(path => !path.StartsWith("obj/") && !path.StartsWith("bin/"))
            .ToDictionary(path => path, path => Noise().Replace(File.ReadAllText(Path.Combine(game, path)), ""));
        folderOfType = files.SelectMany(file => Declaration().Matches(file.Value).Select(type => (Name: type.Groups[1].Value, Folder: FolderOf(file.Key))))
            .Distinct().ToLookup(type => type.Name, type => type.Folder);
    }

    [Fact]
    public void A_file_names_only_what_lies_below_it()
    {
        Assert.All(files.Keys, path => Assert.True(HeightOf(FolderOf(path)) >= 0, $"The folder of {path} has no floor yet"));
        var arrows = from file in files
                     from arrow in ArrowsOf(file.Key, file.Value)
                     group $"{file.Key} names {arrow.Type}" by $"{FolderOf(file.Key)} -> {arrow.Folder}";
        var found = arrows.ToDictionary(pair => pair.Key, pair => pair.Order().ToArray());
        var news = found.Where(pair => !known.Contains(pair.Key)).Select(pair => $"{pair.Key}: {string.Join(", ", pair.Value)}").Order();
        Assert.True(!news.Any(), $"""
            These files name what doesn't lie below them. Send a message (G.Msg) that those above can hear, let them join from their own
            folder by an attribute, as [OnHud] does, or move what both need further down:
            {string.Join(Environment.NewLine, news)}
            """);
        Assert.Equal([], known.Except(found.Keys));
    }

    private IEnumerable<(string Type, string Folder)> ArrowsOf(string path, string text)
    {
        var own = FolderOf(path);
        var members = Member().Matches(text).Select(member => member.Groups[1].Value).ToHashSet();
        return from name in Name().Matches(text).Select(name => name.Value).Distinct()
               where !members.Contains(name) && !folderOfType[name].Contains(own)
               from folder in folderOfType[name]
               where HeightOf(folder) >= HeightOf(own)
               select (name, folder);
    }

    private static string FolderOf(string path) => path.Split('/')[0];

    private static int HeightOf(string folder) => Array.FindIndex(floors, floor => floor.Contains(folder));

    [GeneratedRegex(@"//.*|nameof\(\w+\)|(?<=\benum \w+[^{;]*)\{[^}]*\}|(?<!\$)""(\\.|[^""\\\n])*""")]
    private static partial Regex Noise();

    [GeneratedRegex(@"^(?:(?:public|internal|static|sealed|abstract|partial|readonly|ref) )*(?:class|struct|interface|enum|record(?: struct)?) (\w+)", RegexOptions.Multiline)]
    private static partial Regex Declaration();

    /// <summary>A property may be called like a type.</summary>
    [GeneratedRegex(@"(?:\b[A-Z]\w*|string|[>?\]]) ([A-Z]\w*)(?: \{| =>| =[^=>]|;|\()")]
    private static partial Regex Member();

    [GeneratedRegex(@"(?<![\w.])[A-Z]\w*")]
    private static partial Regex Name();
}
