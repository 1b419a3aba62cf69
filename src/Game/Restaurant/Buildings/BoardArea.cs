namespace LadleLane.Game;

/// <summary>The board that tells how the restaurant is doing.</summary>
public sealed class BoardArea : MapButton
{
    protected override async Task OnTap()
    {
        if (await BringIntoView()) ScreenList.Open("Status Board Popup");
    }
}
