namespace LadleLane.Game;

internal static class OptionalText
{
    /// <summary>Shows a text that a row may leave out; without it the label takes no room.</summary>
    public static void Say(this Label label, string? textId)
    {
        label.SetActive(!string.IsNullOrWhiteSpace(textId));
        label.Localise(textId ?? "");
    }
}
