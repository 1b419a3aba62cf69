namespace LadleLane.Game;

public static class Localised
{
    /// <summary>
    /// Shows the text of that id in the player's language, now and after the player chooses another. What is no id is shown as it is.
    /// </summary>
    public static T Localise<T>(this T label, string id) where T : Label
    {
        TextUtil.SetAutoLocalizing(label, id);
        return label;
    }
}
