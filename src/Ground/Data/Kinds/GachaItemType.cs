namespace LadleLane.Game;

/// <summary>What the raffle's balls hold.</summary>
public enum GachaItemType { NONE = -1, HAT, SKIN, ACC }
