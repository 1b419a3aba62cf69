namespace LadleLane.Game;

/// <summary>Short waits are not worth a picture; from the third second on, the screen darkens and something moves.</summary>
[InstantPopup("Indicator")]
public sealed class LoadingIndicatorTimer : UIPopupCommon, IOnClickBack
{
    private const float Patience = 2;

    private static readonly PanelLook dark = new(SkiaSharp.SKColors.Black.WithAlpha(150), 0);

    private readonly Panel overlay = new("overlay", dark) { Anchor = Anchor.Fill };
    private readonly HoppingPaws loading = new("loading");
    private CancellationTokenSource? loadingCts;

    /// <summary>Who can't press a screen can't leave it by the key either.</summary>
    public void OnClickBack() { }

    protected override void Build()
    {
        Popup.Rank = PopupLayer.Wait;
        Popup.Overlay.SetActive(false);
        Popup.Container.Add(overlay);
        Popup.Container.Add(loading);
    }

    protected override void OnShow()
    {
        base.OnShow();
        Rest();
        Darken(Newest.Renew(ref loadingCts)).Forget();
    }

    protected override void OnHide()
    {
        base.OnHide();
        Rest();
    }

    private async Task Darken(CancellationToken token)
    {
        await Wait.Real(Patience, token);
        loading.SetActive(true);
        overlay.Alpha = 1;
    }

    private void Rest()
    {
        loadingCts?.Cancel();
        loading.SetActive(false);
        overlay.Alpha = 0;
    }
}
