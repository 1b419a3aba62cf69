namespace LadleLane.Game;

/// <summary>Lets a button that is held go on clicking. Without it, a thousand upgrades are a thousand presses.</summary>
public sealed class AutoClick : Behaviour
{
    private CancellationTokenSource? _cts;

    public event Action? onClick;

    /// <summary>Whether there is a point in clicking on. The first click of a press always comes.</summary>
    public Func<bool>? GoesOn { get; init; }

    /// <summary>Seconds until a held button begins to repeat, and between two clicks from then on.</summary>
    public float autoClickDelay = 0.5f, autoClickInterval = 0.12f;

    protected override void Awake()
    {
        if (Object is not Button button) return;
        button.Held += StartAutoClick;
        button.Released += () => StopAutoClick();
    }

    public void StartAutoClick() => Repeat(StopAutoClick()).Forget();

    /// <summary>Gives the token of whatever begins next.</summary>
    public CancellationToken StopAutoClick()
    {
        _cts?.Cancel();
        return (_cts = new CancellationTokenSource()).Token;
    }

    private async Task Repeat(CancellationToken token)
    {
        onClick?.Invoke();
        for (var wait = autoClickDelay; ; wait = autoClickInterval)
        {
            await Wait.Unscaled(wait, token);
            if (Object is Widget { IsUsable: false } || GoesOn?.Invoke() == false) return;
            onClick?.Invoke();
        }
    }
}
