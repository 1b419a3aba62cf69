namespace LadleLane.Game;

/// <summary>A cat says something, letter by letter. It is seen as a sign or as a photo.</summary>
public sealed class TalkBubble : Widget
{
    private readonly Label words;

    public TalkBubble(string name = "talk", string face = "hud_customers", float width = 860) : base(name)
    {
        Size = new Vector2(width, 150);
        Add<Widget>(face.StartsWith("Photo_", StringComparison.Ordinal)
            ? new Portrait("face", 150) { Address = face, Anchor = Anchor.Left }
            : new Picture("face", face) { Anchor = Anchor.Left, Size = new Vector2(140) });
        var bubble = Add(new Panel("bubble", Looks.Bubble)
        {
            Anchor = Anchor.Fill,
            Size = new Vector2(-160, 0),
            Offset = new Vector2(80, 0),
        });
        words = bubble.Add(new Label("words")
        {
            Anchor = Anchor.Fill,
            Size = new Vector2(-56, -24),
            LetterSize = 38,
            Align = TextAlign.Left,
        });
    }

    /// <summary>What was being said is cut short.</summary>
    public void Say(string textId, float seconds = 2)
    {
        Tween.Kill(words);
        words.SetCatText(TextUtil.GetLocalizingText(textId));
        words.Type(seconds / Math.Max(1, words.Plain.Length));
    }
}
