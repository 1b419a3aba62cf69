namespace LadleLane.Engine;

/// <summary>
/// Japanese writes no spaces, but its words show where they begin: with a sign or a figure after the soft letters that ended the last
/// one. A break that this misses only makes a line shorter; one inside a word would be read as a mistake.
/// </summary>
internal static class JapanesePhrases
{
    /// <summary>Particles and the ends of verbs. Others lead on to the second half of a word, as in 受け取る.</summary>
    private const string Endings = "のがはをにでともへやかてなるうくぐすつぬぶむねよばらま";

    /// <summary>These end a word only after another soft letter: 新しい店, but 買い物.</summary>
    private const string LateEndings = "いた";

    /// <summary>They make the word that follows polite.</summary>
    private const string Polite = "おご";

    public static bool AreIn(string text) => text.AsSpan().ContainsAnyInRange('ぁ', 'ヺ');

    public static bool[] BeginningsIn(string text)
    {
        var beginnings = new bool[text.Length];
        for (var i = 1; i < text.Length; i++) beginnings[i] = BeginAt(text, i);
        return beginnings;
    }

    private static bool BeginAt(string text, int index)
    {
        var (before, next) = (text[index - 1], text[index]);
        if (before is '」' or '』' or '）') return !IsSoft(next);
        if (char.IsPunctuation(before) || char.IsPunctuation(next) || before == 'を') return true;
        if (IsSoft(next) && IsTopic(text, index - 1)) return true;
        return EndsAt(text, index - 1) && (Polite.Contains(next) ? IsSign(text, index + 1) : !IsSoft(next));
    }

    private static bool EndsAt(string text, int index) =>
        Endings.Contains(text[index]) || (LateEndings.Contains(text[index]) && index > 0 && IsSoft(text[index - 1]));

    /// <summary>The particle that names what a sentence is about.</summary>
    private static bool IsTopic(string text, int index) => text[index] == 'は' && index > 0 && !IsSoft(text[index - 1]);

    private static bool IsSign(string text, int index) => index < text.Length && text[index] is >= '\u3400' and <= '\u9FFF';

    private static bool IsSoft(char character) => character is >= 'ぁ' and <= 'ゖ';
}
