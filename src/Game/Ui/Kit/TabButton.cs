namespace LadleLane.Game;

/// <summary>A tab with a word, light while its page is shown.</summary>
public sealed class TabButton : CommonUITabs
{
    public TabButton(string name, string text, float width = 240) : base(name)
    {
        Size = new Vector2(width, 88);
        WhenOff = Face("Off", text, Looks.TabOff, "cocoa");
        WhenOn = Face("On", text, Looks.TabOn, "ink");
    }

    private static Panel Face(string name, string text, PanelLook look, string ink)
    {
        var face = new Panel(name, look) { Anchor = Anchor.Fill, BlocksPresses = false };
        face.Add(new Label("Text")
        {
            Anchor = Anchor.Fill, Size = new Vector2(-36, -10), LetterSize = 38, Colour = Tone.Of(ink), Wraps = false,
        }).Localise(text);
        return face;
    }
}
