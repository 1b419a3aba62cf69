namespace LadleLane.Game;

/// <summary>The ramen shop's tuning values and its hearts.</summary>
public static partial class RamemMiniGameUtil
{
    /// <summary>A heart came back, or a play was paid.</summary>
    public static VoidDelegate? OnChangedHeart;

    /// <summary>Seconds for one heart.</summary>
    public static int CoinGainTime => GetDefalutValueInt("ramen_heart_refill_time") * 60;
    public static int CoinMax => GetDefalutValueInt("ramen_heart_max");
    public static int FirstCoinMax => GetDefalutValueInt("ramen_heart_start");

    public static int GetDefalutValueInt(string key) => int.Parse(Constant(key), System.Globalization.CultureInfo.InvariantCulture);

    public static float GetDefalutValueFloat(string key) => float.Parse(Constant(key), System.Globalization.CultureInfo.InvariantCulture);

    /// <summary>Times and shares stand in the table in hundredths.</summary>
    public static float Hundredths(string key) => GetDefalutValueInt(key) / 100f;

    public static float GetRamemFoodTimer() => Hundredths("ramen_food_timer");

    public static float GetRamemBurntTimer() => Hundredths("ramen_burnt_timer");

    /// <summary>A best of one coin marks that the first hearts have been given.</summary>
    [StartsWithStreet(StreetStep.Features, 7)]
    public static void Initialize()
    {
        if (UserData.Info is { ramenMiniGameHighGachaCoin: 0, ramenMiniGameGameCoin: 0 } newcomer)
        {
            newcomer.ramenMiniGameGameCoin = FirstCoinMax;
            newcomer.ramenMiniGameHighGachaCoin = 1;
        }
        TimeUtil.OnOneSecondAction -= CheckAndAddHeart;
        TimeUtil.OnOneSecondAction += CheckAndAddHeart;
    }

    public static void CheckAndAddHeart()
    {
        var info = UserData.Info;
        var before = new HeartRefill(info.ramenMiniGameGameCoin, info.ramenMiniGameInGameTimeStamp);
        (info.ramenMiniGameGameCoin, info.ramenMiniGameInGameTimeStamp) = before.At(TimeUtil.NowUnixSeconds, CoinMax, CoinGainTime);
        if (info.ramenMiniGameGameCoin > before.Hearts) OnChangedHeart?.Invoke();
    }

    public static long GetRemainSec() => UserData.Info.ramenMiniGameInGameTimeStamp - TimeUtil.NowUnixSeconds;

    public static string GetRemainTimeString() => HeartRefill.TimeText(GetRemainSec());

    public static string ColorToStr(SkiaSharp.SKColor color) => $"{color.Red:X2}{color.Green:X2}{color.Blue:X2}{color.Alpha:X2}";

    public static string ColorFormatText(SkiaSharp.SKColor color, string text) => $"<color=#{ColorToStr(color)}>{text}</color> ";

    [FreshStart]
    public static void Reset() => OnChangedHeart = AutoSaveController.SaveSoon;

    private static string Constant(string key)
    {
        if (!TableDataManager.dicRamenDefault.TryGetValue(key, out var row)) Log.Error("Ramen Minigame GetDefalutValueInt Key Not Found");
        else if (row.Data.Length == 0) Log.Error("Ramen Minigame Data Not Exist");
        else return row.Data[0];
        return "0";
    }
}
