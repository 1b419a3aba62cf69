using System.Globalization;

namespace LadleLane.Engine;

/// <summary>A line of a clay file: plain words, numbers, and options written as name=value. Names with blanks stand in quotes.</summary>
internal sealed class ClayLine
{
    public Dictionary<string, string> Options { get; } = [];
    public List<string> Words { get; } = [];
    public List<float> Numbers { get; } = [];

    public ClayLine(string text)
    {
        foreach (var word in Split(text))
        {
            var equals = word.IndexOf('=');
            if (equals > 0) Options[word[..equals]] = word[(equals + 1)..];
            else if (float.TryParse(word, CultureInfo.InvariantCulture, out var number)) Numbers.Add(number);
            else Words.Add(word);
        }
    }

    public string Word(int index) => index < Words.Count ? Words[index] : throw new FormatException("a word is missing");

    public bool Has(string word) => Words.Contains(word);

    public float Number(string option, float otherwise) =>
        Options.TryGetValue(option, out var text) ? float.Parse(text, CultureInfo.InvariantCulture) : otherwise;

    public float[] List(string option) =>
        Options.TryGetValue(option, out var text) ? [.. text.Split(',').Select(one => float.Parse(one, CultureInfo.InvariantCulture))] : [];

    public Vector3 Point() => Numbers.Count < 3 ? Vector3.Zero : new(Numbers[0], Numbers[1], Numbers[2]);

    /// <summary>The option turn, in degrees: about y alone, or about x, y and z.</summary>
    public Matrix4x4 Turn()
    {
        var turn = List("turn");
        var degrees = turn.Length == 1 ? new Vector3(0, turn[0], 0) : turn.Length == 3 ? new Vector3(turn) : Vector3.Zero;
        return Matrix4x4.CreateFromQuaternion(Angles.ToRotation(degrees));
    }

    private static IEnumerable<string> Split(string text)
    {
        foreach (var (part, i) in text.Split('"').Select((part, i) => (part, i)))
            if (i % 2 == 1) yield return part;
            else foreach (var word in part.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries)) yield return word;
    }
}
