namespace LadleLane.Game;

/// <summary>A sleeping cat and a line of text, where a list has nothing to show.</summary>
public sealed class EmptyNote : Column
{
    public EmptyNote(string name, string textId) : base(name)
    {
        Size = new Vector2(760, 460);
        Add(new Picture("cat", "cat_asleep") { Size = new Vector2(300) });
        Add(new Label("text") { Size = new Vector2(760, 130), LetterSize = 42, Colour = Tone.Of("soil") })
            .Localise(textId);
    }
}
