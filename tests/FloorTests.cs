using System.Text.RegularExpressions;

namespace LadleLane.Tests;

/// <summary>The game's folders stand on floors, and a file names only what lies below it. So a feature can be read, changed or taken out alone.</summary>
public partial class FloorTests
{
    /// <summary>From the bottom up. Folders of one floor don't know each other either.</summary>
    private static readonly string[][] floors =
    [
        ["Abilities"], ["Services"], ["Player"], ["Ui"], ["Net"], ["Restaurant"],
        ["Areas", "Events", "LiveOps", "Minigames", "Progression", "Shop", "Visitors"],
        ["Lessons"], ["App"], ["Host"],
    ];

    /// <summary>Arrows that would be harder to read the other way round. This list only gets shorter.</summary>
    private static readonly HashSet<string> known =
    [
        "Areas -> Events", "Areas -> Lessons", "Areas -> Shop",
        "Events -> LiveOps", "Events -> Shop",
        "LiveOps -> Lessons", "LiveOps -> Progression", "LiveOps -> Shop", "LiveOps -> Visitors",
        "Net -> Lessons", "Net -> LiveOps", "Net -> Restaurant", "Net -> Visitors",
        "Player -> Events", "Player -> Lessons", "Player -> LiveOps", "Player -> Minigames", "Player -> Net",
        "Player -> Progression", "Player -> Restaurant", "Player -> Services", "Player -> Shop", "Player -> Ui",
        "Player -> Visitors",
        "Progression -> Events", "Progression -> Lessons", "Progression -> Shop",
        "Restaurant -> App", "Restaurant -> Areas", "Restaurant -> Events", "Restaurant -> Lessons", "Restaurant -> LiveOps",
        "Restaurant -> Minigames", "Restaurant -> Progression", "Restaurant -> Shop", "Restaurant -> Visitors",
        "Services -> App", "Services -> Events", "Services -> LiveOps", "Services -> Minigames", "Services -> Net",
        "Services -> Progression", "Services -> Restaurant", "Services -> Shop", "Services -> Ui", "Services -> Visitors",
        "Shop -> Lessons", "Shop -> LiveOps", "Shop -> Progression", "Shop -> Visitors",
        "Ui -> Areas", "Ui -> Host", "Ui -> Lessons", "Ui -> Minigames", "Ui -> Net",
        "Ui -> Progression", "Ui -> Restaurant", "Ui -> Shop", "Ui -> Visitors",
        "Visitors -> Lessons", "Visitors -> Progression", "Visitors -> Shop",
    ];

    private readonly Dictionary<string, string> files;
    private readonly ILookup<string, string> folderOfType;

    public FloorTests()
    {
        var game = Path.Combine(TestGame.Root, "src", "Game");
        files = Directory.EnumerateFiles(game, "*.cs", SearchOption.AllDirectories)
            .Select(path => Path.GetRelativePath(game, path).Replace('\\', '/'))
            .Where(path => floors.Any(floor => floor.Contains(FolderOf(path))))
            .ToDictionary(path => path, path => Noise().Replace(File.ReadAllText(Path.Combine(game, path)), ""));
        folderOfType = files.SelectMany(file => Declaration().Matches(file.Value).Select(type => (Name: type.Groups[1].Value, Folder: FolderOf(file.Key))))
            .Distinct().ToLookup(type => type.Name, type => type.Folder);
    }

    [Fact]
    public void A_file_names_only_what_lies_below_it()
    {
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

    [GeneratedRegex(@"//.*|nameof\(\w+\)|(?<!\$)""(\\.|[^""\\\n])*""")]
    private static partial Regex Noise();

    [GeneratedRegex(@"^(?:(?:public|internal|static|sealed|abstract|partial|readonly|ref) )*(?:class|struct|interface|enum|record(?: struct)?) (\w+)", RegexOptions.Multiline)]
    private static partial Regex Declaration();

    /// <summary>A property may be called like a type.</summary>
    [GeneratedRegex(@"(?:\b[A-Z]\w*|[>?\]]) ([A-Z]\w*)(?: \{| =>| =[^=>]|;)")]
    private static partial Regex Member();

    [GeneratedRegex(@"(?<![\w.])[A-Z]\w*")]
    private static partial Regex Name();
}
