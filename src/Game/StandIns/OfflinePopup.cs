namespace LadleLane.Game;

/// <summary>Stands in until there are popups: the gold earned while away is given at once.</summary>
public sealed class OfflinePopup
{
    public bool IsVisible { get; private set; } = true;

    public static Task<OfflinePopup> Show()
    {
        var popup = new OfflinePopup();
        popup.ClaimReward();
        return Task.FromResult(popup);
    }

    public void ClaimReward()
    {
        OfflineUtil.Claim(1);
        Close().Forget();
    }

    private async Task Close()
    {
        await Wait.Frames(2);
        IsVisible = false;
    }
}
