namespace LadleLane.Game;

/// <summary>The one door to every reward that is given for watching something. Each request gets exactly one answer.</summary>
public sealed class AdsMediator : SceneSingleton<AdsMediator>
{
    private const double Patience = 5;

    private bool _isInit, isBusy;

    /// <summary>The player was rewarded without having to watch.</summary>
    public static event VoidDelegate? OnWatched;

    public static IRewardedVideo Video { get; set; } = new CatFilm();

    /// <summary>Whether the player may do without a film, whether that holds for good, and how many tickets there are.</summary>
    public static (bool canSkip, bool adRemovalOwned, int ticketCount) CanAdsSkip => UserData.Inventory.CanAdsSkip();

    public Action? onAdLoadedEvent, onAdOpeningEvent, onAdClosedEvent, onAdFailedToLoadEvent;

    public bool IsPlaying { get; private set; }

    public void Init()
    {
        if (_isInit) return;
        _isInit = true;
        Video.Prepare(ChooseAdUnit(), () => onAdLoadedEvent?.Invoke());
        AdInit();
    }

    /// <param name="adsName">What the reward is for.</param>
    /// <param name="callback">Told true when the reward may be given.</param>
    public static void ShowVideoAds(string adsName, Action<bool> callback) => Instance.Answer(adsName, callback).Forget();

    [FreshStart]
    public static void Reset() => (OnWatched, Video) = (null, new CatFilm());

    private static string ChooseAdUnit()
    {
        var units = ProjectConfig.Instance;
        var isTest = PlatformUtil.IsDev && !PlatformUtil.IsRealAdTest;
        if (PlatformUtil.IsAndroid) return isTest ? units.androidTestAdUnit : units.androidAdUnit;
        if (PlatformUtil.IsIOS) return isTest ? units.iosTestAdUnit : units.iosAdUnit;
        return "unexpected_platform";
    }

    private async Task Answer(string adsName, Action<bool> callback)
    {
        var (canSkip, adRemovalOwned, ticketCount) = CanAdsSkip;
        if (canSkip && !adRemovalOwned && ticketCount > 0) SpendTicket();
        var earned = canSkip || await Watch();
        callback(earned);
        if (!earned) return;
        Deeds.Report(MissionType.WatchMovieAds);
        if (canSkip) OnWatched?.Invoke();
        else CloudServicesController.LogEvent(adsName, "is_ticket", canSkip.ToString());
    }

    private static void SpendTicket()
    {
        UserData.Inventory.AddAdsItem(-1);
        UserData.Info.AddCounter("ad_ticket_use");
    }

    /// <summary>One film at a time: whoever asks while another one runs gets none.</summary>
    private async Task<bool> Watch()
    {
        if (isBusy) return false;
        isBusy = true;
        try
        {
            return (Video.IsReady || await GetsReady()) && await Show();
        }
        catch (Exception failed)
        {
            Log.Error("The film tore", failed);
            onAdFailedToLoadEvent?.Invoke();
            return false;
        }
        finally
        {
            isBusy = false;
        }
    }

    private static async Task<bool> GetsReady()
    {
        Video.Load();
        await ImmediatelyIndicatorPopup.Show();
        var late = Clocks.Unscaled + Patience;
        await Wait.Until(() => Video.IsReady || Clocks.Unscaled >= late);
        ImmediatelyIndicatorPopup.Hide().Forget();
        return Video.IsReady;
    }

    private async Task<bool> Show()
    {
        IsPlaying = true;
        try
        {
            using var stopped = Clocks.Stop();
            onAdOpeningEvent?.Invoke();
            return await Video.Show();
        }
        finally
        {
            IsPlaying = false;
            AdInit();
            onAdClosedEvent?.Invoke();
        }
    }

    /// <summary>Fetches the next film. Trouble with that must not cost the reward for this one.</summary>
    private static void AdInit()
    {
        try
        {
            Video.Load();
        }
        catch (Exception failed)
        {
            Log.Error("No film could be fetched", failed);
        }
    }
}
