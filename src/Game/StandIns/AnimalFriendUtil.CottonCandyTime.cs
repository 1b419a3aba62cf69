namespace LadleLane.Game;

/// <summary>Stands in until the cotton-candy cat comes.</summary>
public static partial class AnimalFriendUtil
{
    public static TimeSpan GetRemainCottonCandyRewardTime() =>
        TimeSpan.FromSeconds(UserData.Info.cottonCandyNextRewardSec - TimeUtil.NowUnixSeconds);
}
