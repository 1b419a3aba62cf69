namespace LadleLane.Game;

/// <summary>The rules of the rice-ball game: its hearts, and which ball comes next.</summary>
public static partial class RiceBallMinigameUtil
{
    private const int FirstHearts = 3;

    public static VoidDelegate? OnChangedHeart;

    /// <summary>Seconds that a heart takes to come back.</summary>
    public static int CoinGainTime => DefaultUtil.GetDefaultIntValue("riceball_game_coin_gain_time", 0);

    /// <summary>No more hearts than these come by themselves.</summary>
    public static int CoinMax => DefaultUtil.GetDefaultIntValue("riceball_game_coin_max", 0);

    public static int GachaPrice => DefaultUtil.GetDefaultIntValue("riceball_game_gacha_price", 0);

    private static UserInfo Player => UserData.Info;

    /// <summary>A best score of 1 says that the first hearts have been given.</summary>
    [StartsWithStreet(StreetStep.Features, 6)]
    public static void Initialize()
    {
        if (Player is { riceballGameHighScore: 0, riceballGameGameCoin: 0 })
        {
            Player.riceballGameGameCoin = FirstHearts;
            Player.riceballGameHighScore = 1;
        }
        TimeUtil.OnOneSecondAction -= CheckAndAddHeart;
        TimeUtil.OnOneSecondAction += CheckAndAddHeart;
    }

    public static void CheckAndAddHeart()
    {
        var before = new HeartRefill(Player.riceballGameGameCoin, Player.riceballGameInGameTimeStamp);
        var after = before.At(TimeUtil.NowUnixSeconds, CoinMax, CoinGainTime);
        (Player.riceballGameGameCoin, Player.riceballGameInGameTimeStamp) = after;
        if (after.Hearts > before.Hearts) OnChangedHeart?.Invoke();
    }

    public static long GetRemainSec() => Player.riceballGameInGameTimeStamp - TimeUtil.NowUnixSeconds;

    public static string GetRemainTimeString() => HeartRefill.TimeText(GetRemainSec());

    /// <summary>The level on whose weight the roll falls; beyond all weights it is the smallest ball.</summary>
    public static int LevelOf(int[] weights, int roll)
    {
        for (var level = 0; level < weights.Length; level++)
            if ((roll -= weights[level]) < 0) return level;
        return 0;
    }

    [FreshStart]
    public static void Reset() => OnChangedHeart = AutoSaveController.SaveSoon;
}
