namespace LadleLane.Game;

/// <summary>A bar with "3/10" written on it.</summary>
public sealed class CountBar : Gauge
{
    private readonly Label text;

    public CountBar(string name, string textName) : base(name)
    {
        Colour = Tone.Of("gold");
        text = Add(new Label(textName) { Anchor = Anchor.Fill, Size = new Vector2(-20, 10), LetterSize = 30, Wraps = false });
    }

    public void Show(int count, int goal)
    {
        Write(count, goal);
        Tween.Kill(this);
        Amount = Share(count, goal);
    }

    /// <summary>Only the figures, for those who move the bar themselves.</summary>
    public void Write(int count, int goal) => text.SetCatText($"{count}/{goal}");

    public static float Share(int count, int goal) => goal > 0 ? Math.Clamp((float)count / goal, 0, 1) : 0;
}
