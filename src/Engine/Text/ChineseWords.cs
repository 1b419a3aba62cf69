namespace LadleLane.Engine;

/// <summary>
/// Chinese writes no spaces, so the game knows common words by heart, in both scripts. Signs that it can't place stay together:
/// a break that this misses only makes a line shorter; one inside a word would be read as a mistake.
/// </summary>
internal sealed class ChineseWords
{
    private const int Longest = 5;

    /// <summary>Signs that are words by themselves, whatever stands beside them.</summary>
    private const string Short = "的了吧吗嗎呢哦喔啦呀你我它牠他她都在就会會更来來有是也多能和得看好这這快到再不请請要还還没沒吃越先只给給把很才或帮幫"
        + "像那别別跟从從又该該刚剛最但连連与與让讓被将將向对對往为為用当當每各去说說想";

    /// <summary>They end what was said before them.</summary>
    private const string Particles = "的了吧吗嗎呢哦喔囉啦呀着著们們得地";

    private readonly HashSet<string>.AlternateLookup<ReadOnlySpan<char>> words;

    private ChineseWords(IEnumerable<string> words) =>
        this.words = words.ToHashSet().GetAlternateLookup<ReadOnlySpan<char>>();

    public static bool AreIn(string text) => text.AsSpan().ContainsAnyInRange('\u3400', '\u9FFF') && !JapanesePhrases.AreIn(text);

    /// <summary>For each place of a text, whether a word begins there.</summary>
    public static bool[] BeginningsIn(string text) => (Assets.Load<ChineseWords>("Chinese") ?? new ChineseWords([])).Begin(text);

    internal static void RegisterKind() =>
        Assets.Register("words", file =>
            new ChineseWords(File.ReadAllText(file).Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries)));

    private bool[] Begin(string text)
    {
        var beginnings = new bool[text.Length];
        var wasKnown = true;
        for (int at = 0, length; at < text.Length; at += length)
        {
            length = LengthAt(text, at);
            var isKnown = length > 1 || text[at] < '\u3400' || Short.Contains(text[at]);
            beginnings[at] = (wasKnown || isKnown) && !Particles.Contains(text[at]) && (at == 0 || !char.IsDigit(text[at - 1]));
            wasKnown = isKnown;
        }
        return beginnings;
    }

    private int LengthAt(string text, int at)
    {
        var length = Math.Min(Longest, text.Length - at);
        while (length > 1 && !words.Contains(text.AsSpan(at, length))) length--;
        return length;
    }
}
