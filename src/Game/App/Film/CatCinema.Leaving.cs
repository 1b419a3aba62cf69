namespace LadleLane.Game;

public sealed partial class CatCinema
{
    private bool asking;

    /// <summary>The film goes on meanwhile: whoever thinks about it long enough has seen it.</summary>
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
