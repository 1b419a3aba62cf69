namespace LadleLane.Game;

/// <summary>Tells the player why the game can't start.</summary>
public static class Trouble
{
    /// <summary>Done when the player wants to try again. Leaving ends the game, so then it never is.</summary>
    public static async Task AskToTryAgain(Exception failed)
    {
        var again = false;
        YesOrNoPopupAsync.ShowWithString("", Explain(failed), TextUtil.GetLocalizingText("try_again"), TextUtil.GetLocalizingText("quit"), () =>
        {
            again = true;
            return Task.CompletedTask;
        }, Leave);
        await Wait.Until(() => again);
    }

    /// <summary>Without texts, because they are what is broken, the bare reason still helps.</summary>
    private static string Explain(Exception failed)
    {
        var text = TextUtil.GetLocalizingText("error_start");
        return text.Contains("{0}") ? string.Format(text, failed.Message) : failed.Message;
    }

    private static Task Leave()
    {
        Device.Quit();
        return Task.CompletedTask;
    }
}
