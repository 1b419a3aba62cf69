namespace LadleLane.Game;

/// <summary>Stands in until there are videos to watch.</summary>
public sealed class AdsMediator
{
    public static AdsMediator? Instance => null;

    public Action? onAdOpeningEvent;

    public bool IsPlaying => false;

    public static void ShowVideoAds(string adsName, Action<bool> callback) => callback(false);
}
