namespace LadleLane.Game;

/// <summary>Some effects shout a word. Each language has an object of its own, whose name tells which.</summary>
public static class BuildingTexts
{
    public static void ShowLanguage(SceneObject? effect)
    {
        if (effect is null) return;
        var language = ServerMy.Info.GetLanguageCodeForEffect();
        foreach (var text in effect.Below())
            if (text.Name.StartsWith("text_", StringComparison.Ordinal))
                text.SetActive(text.Name.Contains(language, StringComparison.Ordinal));
    }
}
