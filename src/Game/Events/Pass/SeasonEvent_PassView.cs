namespace LadleLane.Game;

/// <summary>The steps of an event's pass. It scrolls by itself to the next free one.</summary>
public sealed class SeasonEvent_PassView : Panel
{
    private const float FocusDelay = 0.1f, FocusSeconds = 0.5f;

    private readonly Festival festival;
    private readonly CellList<SeasonEvent_CellPass> _scrollList;
    private CancellationTokenSource? _ctsAutoFocus;

    public SeasonEvent_PassView(Festival festival) : base("passView", new PanelLook(festival.Theme.Ground, 0))
    {
        this.festival = festival;
        _scrollList = Add(new CellList<SeasonEvent_CellPass>("steps", () => new SeasonEvent_CellPass(festival)) { Anchor = Anchor.Fill });
    }

    public void ResetScroller()
    {
        var steps = festival.PassSteps;
        _scrollList.Show(steps, (cell, step) => cell.Init(step));
        foreach (var (index, cell) in _scrollList.Cells.Index()) cell.SetArrowActive(index < steps.Count - 1);
        RefreshScroller();
    }

    public void RefreshScroller()
    {
        festival.PaidRewardedCheck();
        RefreshCells();
        AutoFocusing();
    }

    public void RefreshCells()
    {
        foreach (var cell in _scrollList.Cells) cell.RefreshUIAndRebuild();
    }

    private void AutoFocusing() => AnimAutoFocus(Newest.Renew(ref _ctsAutoFocus)).Forget();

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
