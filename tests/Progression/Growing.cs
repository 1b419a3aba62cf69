namespace LadleLane.Tests;

/// <summary>What the tests of the screens that make cats grow have in common.</summary>
internal static class Growing
{
    /// <summary>Opens the screen and lets it arrive.</summary>
    public static void Open(Task showing)
    {
        showing.WaitFor();
        Street.Run(0.4);
    }

    /// <summary>Names from any depth, each below the one before, beginning with a popup's.</summary>
    public static Widget At(string path)
    {
        var steps = path.Split('/');
        return (Widget)steps.Skip(1).Aggregate<string, SceneObject>(Popups.Get(steps[0])!, (above, name) => above.FindBelow(name)!);
    }

    public static string Says(string path) => new Markup(At(path).Says!).Plain.Trim(Markup.IconMark, ' ');

    public static string PictureAt(string path) => ((Picture)At(path)).Address;

    public static void AssertToast(string textId) => Assert.Equal(TextUtil.GetLocalizingText(textId), Says("Message/Text"));

    public static bool HasDot(string hudButton) => Screens.FindByName(hudButton)!.Children.OfType<RedDot>().Single().ActiveSelf;

    public static float Ability(string id) => BuffController.GetTotalAbilityValue(id);

    /// <summary>None ends the lesson.</summary>
    public static void InLesson(int? tutorialId)
    {
        TutorialProcessor.CurrTutorialInfo = tutorialId is { } id ? new TutorialInfo { Id = id } : null;
        TutorialProcessor.IsPlaying = tutorialId is not null;
    }
}
