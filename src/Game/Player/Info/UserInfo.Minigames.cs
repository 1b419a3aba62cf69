namespace LadleLane.Game;

/// <summary>What visitors and mini-games remember, under the names that it has in the save.</summary>
public sealed partial class UserInfo
{
    public long cottonCandyNextRewardSec { get => data.cottonCandyNextRewardSec; set => data.cottonCandyNextRewardSec = value; }
    public bool cottonCandyDialogComplete { get => data.cottonCandyDialogComplete; set => data.cottonCandyDialogComplete = value; }
    public long riceballGameInGameTimeStamp { get => data.riceballGameInGameTimeStamp; set => data.riceballGameInGameTimeStamp = value; }
    public int riceballGameHighScore { get => data.riceballGameHighScore; set => data.riceballGameHighScore = value; }
    public int riceballGameHighLevel { get => data.riceballGameHighLevel; set => data.riceballGameHighLevel = value; }
    public int riceballGameGachaCoin { get => data.riceballGameGachaCoin; set => data.riceballGameGachaCoin = value; }
    public int riceballGameGameCoin { get => data.riceballGameGameCoin; set => data.riceballGameGameCoin = value; }
    public int riceballPlayedCount { get => data.riceballPlayedCount; set => data.riceballPlayedCount = value; }
    public long ramenMiniGameInGameTimeStamp { get => data.ramenMiniGameInGameTimeStamp; set => data.ramenMiniGameInGameTimeStamp = value; }
    public int ramenMiniGameHighGachaCoin { get => data.ramenMiniGameHighGachaCoin; set => data.ramenMiniGameHighGachaCoin = value; }
    public int ramenMiniGameHighFoodCount { get => data.ramenMiniGameHighFoodCount; set => data.ramenMiniGameHighFoodCount = value; }
    public int ramenMiniGamePlayCount { get => data.ramenMiniGamePlayCount; set => data.ramenMiniGamePlayCount = value; }
    public int ramenMiniGameGameCoin { get => data.ramenMiniGameGameCoin; set => data.ramenMiniGameGameCoin = value; }
    public bool remenMiniGameFirstBurnt { get => data.remenMiniGameFirstBurnt; set => data.remenMiniGameFirstBurnt = value; }
    public int gachaCount { get => data.gachaCount; set => data.gachaCount = value; }
    public int notiReadIndex { get => data.notiReadIndex; set => data.notiReadIndex = value; }

    /// <summary>The mini-games look for a heart before they take it.</summary>
    public void UseRiceBallGameCoin() => data.riceballGameGameCoin--;

    public void UseRamenGameCoin() => data.ramenMiniGameGameCoin--;
}
