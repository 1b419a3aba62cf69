namespace LadleLane.Game;

/// <summary>Values by name that the record keeps as one JSON text. It is read again only when it is another text.</summary>
internal sealed class NumbersText<T>
{
    private string? text;
    private Dictionary<string, T> values = [];

    public Dictionary<string, T> Read(string current)
    {
        if (ReferenceEquals(text, current)) return values;
        values = string.IsNullOrWhiteSpace(current) ? [] : SaveJson.Read<Dictionary<string, T>>(current);
        text = current;
        return values;
    }

    /// <summary>Gives back the text with one value changed, all others kept.</summary>
    public string With(string current, string name, T value)
    {
        Read(current)[name] = value;
        return text = SaveJson.Write(values);
    }
}
