namespace LadleLane.Game;

/// <summary>The steps of an event's pass. It scrolls by itself to the next free one.</summary>
public sealed class SeasonEventPassView : Panel
{
    private const float FocusDelay = 0.1f, FocusSeconds = 0.5f;

    private readonly Festival festival;
    private readonly CellList<SeasonEventPassCell> _scrollList;
    private CancellationTokenSource? _ctsAutoFocus;

    public SeasonEventPassView(Festival festival) : base("passView", new PanelLook(festival.Theme.Ground, 0))
    {
        this.festival = festival;
        _scrollList = Add(new CellList<SeasonEventPassCell>("steps", () => new SeasonEventPassCell(festival)) { Anchor = Anchor.Fill });
    }

    public void RefreshScroller()
    {
        festival.PaidRewardedCheck();
        RefreshCells();
        AutoFocusing();
    }

    public void RefreshCells()
    {
        var steps = festival.PassSteps;
        _scrollList.Show(steps, (cell, step) => cell.Init(step, isLast: step == steps[^1]));
    }

    private void AutoFocusing()
    {
        _ctsAutoFocus?.Cancel();
        _ctsAutoFocus = new CancellationTokenSource();
        AnimAutoFocus(_ctsAutoFocus.Token).Forget();
    }

    private async Task AnimAutoFocus(CancellationToken token)
    {
        var steps = festival.PassSteps.ToList();
        var next = steps.FindIndex(step => !Festival.IsPaid(step) && !step.rewarded);
        if (next < 0) return;
        await Wait.Unscaled(FocusDelay, token);
        Tween.Kill(_scrollList);
        _scrollList.Glide(_scrollList.End * next / Math.Max(1, steps.Count - 1), FocusSeconds);
    }
}
