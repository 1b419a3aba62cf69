namespace LadleLane.Game;

/// <summary>What a guest has to say, as a picture in a bubble whose tip points at it.</summary>
public sealed class SpeechBubble : WorldSign
{
    public Picture Icon { get; } = new("icon") { Size = new Vector2(132), Offset = new Vector2(0, -12) };

    /// <summary>For a bubble that always says the same.</summary>
    public string Says { get => Icon.Address; set => Icon.Address = value; }

    protected override Widget Make()
    {
        var bubble = new Picture("bubble", "bubble") { Anchor = HeldAt(0.5f, 1), Size = new Vector2(140, 156) };
        bubble.Add(Icon);
        return bubble;
    }
}
