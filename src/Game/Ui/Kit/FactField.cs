namespace LadleLane.Game;

/// <summary>A sign and a few lines beside it, on a field that is as high as they need.</summary>
public sealed class FactField : Panel
{
    public FactField(string sign, Label text) : base("section", Looks.Field)
    {
        FitHeight = true;
        Size = new Vector2(860, 44);
        var row = Add(new Row("row") { FitHeight = true, Size = new Vector2(800, 0), Gap = 30 });
        row.Add(new Picture("sign", sign) { Size = new Vector2(104) });
        row.Add(text);
    }

    public static Label Words(string name, float letterSize = 40) =>
        new(name) { Size = new Vector2(660, 0), LetterSize = letterSize, Align = TextAlign.Left };
}
