namespace LadleLane.Game;

/// <summary>Tells the player why the game can't start.</summary>
public static class Trouble
{
    /// <summary>A step of the start is tried until it works or the player leaves.</summary>
    public static async Task Surely(Func<Task> step)
    {
        while (true)
        {
            try
            {
                await step();
                return;
            }
            catch (Exception failed)
            {
                Log.Error($"The start failed at {step.Method.Name}", failed);
                await AskToTryAgain(failed);
                Assets.LookAgain();
            }
        }
    }

    /// <summary>Done when the player wants to try again. Leaving ends the game, so then it never is.</summary>
    private static async Task AskToTryAgain(Exception failed)
    {
        var again = false;
        var reason = string.Format(Say("error_start", "The door is stuck: {0}"), failed.Message);
        YesOrNoPopupAsync.ShowWithString("", reason, Say("try_again", "Try again"), Say("quit", "Quit"), () =>
        {
            again = true;
            return Task.CompletedTask;
        }, Leave);
        await Wait.Until(() => again);
    }

    public static Task Leave()
    {
        Device.Quit();
        return Task.CompletedTask;
    }

    /// <summary>The texts may be what is broken.</summary>
    private static string Say(string id, string english) => TextUtil.GetLocalizingText(id) is var text && text != id ? text : english;
}
