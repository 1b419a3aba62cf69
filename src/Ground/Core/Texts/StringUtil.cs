/*
 * Makes random text by drawing a letter for each position of a new string.
 */
namespace LadleLane.Game;

public static class StringUtil
{
    private const string Letters = "ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789abcdefghijklmnopqrstuvwxyz";

    /// <summary>
    /// A negative length counts as zero.
    /// </summary>
    public static string GetRandomStr(int length) =>
        string.Create(Math.Max(0, length), Letters, static (text, letters) =>
        {
            for (var i = 0; i < text.Length; i++) text[i] = letters[Chance.Range(0, letters.Length)];
        });
}
