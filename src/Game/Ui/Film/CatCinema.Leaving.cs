namespace LadleLane.Game;

public sealed partial class CatCinema
{
    private bool asking;

    /// <summary>The film keeps playing behind the question; if it ends meanwhile, it counts as watched.</summary>
    private void AskToLeave()
    {
        if (asking || watched is not null) return;
        asking = true;
        YesOrNoPopupAsync.Show("", "film_close", "yes", "No", () => Answer(leave: true), () => Answer(leave: false));
    }

    private Task Answer(bool leave)
    {
        asking = false;
        if (leave) watched ??= false;
        return Task.CompletedTask;
    }
}
