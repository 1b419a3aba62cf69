namespace LadleLane.Game;

/// <summary>The one way in which labels get their texts: each language has letters of its own.</summary>
public static class CatTextFontChanger
{
    public static void SetCatText(this ITextLabel label, string text) => label.Text = text;
}
