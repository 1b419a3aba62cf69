namespace LadleLane.Game;

using static LogData.SubCategory;

/// <summary>One of the five season events. All follow the same rules; here stands what tells them apart.</summary>
public sealed partial class Festival
{
    public static readonly Festival First = new("First", SeasonEventUtil.First, FirstSeasonEvent, FestivalTheme.Lanterns)
    {
        levels = () => TableDataManager.dicFirstSeasonEventInfo.Values,
        goods = () => TableDataManager.dicFirstSeasonEventShopInfo.Values,
        analyticsPrefix = "first_event_",
        adAnalyticsPrefix = "first_event_",
        adCounter = "ad_candsy",
    };

    public static readonly Festival Second = new("Second", SeasonEventUtil.Second, SecondSeasonEvent, FestivalTheme.Blossom)
    {
        levels = () => TableDataManager.dicSecondSeasonEventInfo.Values,
        goods = () => TableDataManager.dicSecondSeasonEventShopInfo.Values,
        analyticsPrefix = "second_event_",
    };

    public static readonly Festival Third = new("Third", SeasonEventUtil.Third, ThirdSeasonEvent, FestivalTheme.Seaside)
    {
        levels = () => TableDataManager.dicThirdSeasonEventInfo.Values,
        goods = () => TableDataManager.dicThirdSeasonEventShopInfo.Values,
    };

    public static readonly Festival Fourth = new("Fourth", SeasonEventUtil.Fourth, FourthSeasonEvent, FestivalTheme.Moon)
    {
        levels = () => TableDataManager.dicFourthSeasonEventInfo.Values,
        goods = () => TableDataManager.dicFourthSeasonEventShopInfo.Values,
    };

    public static readonly Festival Fifth = new("Fifth", SeasonEventUtil.Fifth, FifthSeasonEvent, FestivalTheme.Stars)
    {
        levels = () => TableDataManager.dicFifthSeasonEventInfo.Values,
        goods = () => TableDataManager.dicFifthSeasonEventShopInfo.Values,
    };

    public static readonly IReadOnlyList<Festival> All = [First, Second, Third, Fourth, Fifth];

    private readonly string tuningPrefix;
    private readonly LogData.SubCategory subCategory;
    private Func<IEnumerable<SeasonEventLevel>> levels = null!;
    private Func<IEnumerable<SeasonEventGood>> goods = null!;

    // The statistics know each event by these spellings, uneven as they are.
    private string analyticsPrefix, adAnalyticsPrefix, adCounter = "ad_candy";

    private Festival(string ordinal, string uid, LogData.SubCategory subCategory, FestivalTheme theme)
    {
        Ordinal = ordinal;
        Uid = uid;
        Theme = theme;
        this.subCategory = subCategory;
        tuningPrefix = $"{ordinal.ToLowerInvariant()}_event_";
        analyticsPrefix = adAnalyticsPrefix = $"{ordinal}_event_";
    }

    /// <summary>"First" to "Fifth", as the names of its popups begin.</summary>
    public string Ordinal { get; }

    public string Uid { get; }

    public FestivalTheme Theme { get; }

    public SeasonEventInfo? Info => TableDataManager.dicSeasonEventInfo.GetValueOrDefault(Uid);

    public IEnumerable<SeasonEventLevel> Levels => levels();

    public IEnumerable<SeasonEventGood> Goods => goods();

    /// <summary>The player's part in it. Every event that is open has one.</summary>
    public USeasonEvent Record => UserData.SeasonEvent.GetSeasonEventData(Uid)!;

    public bool IsOpen => SeasonEventUtil.IsActiveOrProgress(Uid);

    public TimeSpan TimeLeft => Record.expired_time - TimeUtil.Now;

    public static Festival? Find(string? eventUid) => All.FirstOrDefault(festival => festival.Uid == eventUid);

    /// <summary>Tells the statistics of a deed such as "pass" or "shop_inapp".</summary>
    public void Report(string deed, params ReadOnlySpan<(string, object)> parameters) =>
        CloudServicesController.LogEvent((deed == "shop_ad" ? adAnalyticsPrefix : analyticsPrefix) + deed, parameters);
}
