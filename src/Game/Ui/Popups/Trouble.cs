namespace LadleLane.Game;

/// <summary>A failure for which there are words that help a player more than its own.</summary>
public interface IHasAdvice
{
    string AdviceId { get; }
}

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
                await AskToTryAgain(step.Method.Name, failed);
            }
        }
    }

    /// <summary>Done when the player wants to try again. Leaving ends the game, so then it never is.</summary>
    public static async Task AskToTryAgain(string step, Exception failed)
    {
        Log.Error($"The start failed at {step}", failed);
        // A street that is waking up has switched the input off.
        EventSystemPersistent.ControlInputModelActive(true);
        var again = false;
        var reason = failed is IHasAdvice known
            ? TextUtil.GetLocalizingText(known.AdviceId)
            : string.Format(Say("error_start", "The door is stuck: {0}"), failed.Message);
        YesOrNoPopupAsync.ShowWithString("", reason, Say("try_again", "Try again"), Say("quit", "Quit"), () =>
        {
            again = true;
            return Task.CompletedTask;
        }, Leave);
        await Wait.Until(() => again);
        Assets.LookAgain();
    }

    public static Task Leave()
    {
        Device.Quit();
        return Task.CompletedTask;
    }

    /// <summary>The texts may be what is broken.</summary>
    private static string Say(string id, string english) => TextUtil.GetLocalizingText(id) is var text && text != id ? text : english;
}
