namespace LadleLane.Game;

/// <summary>Where on the owner cat a belonging is worn.</summary>
public enum BelongingsPartsType { Head, Skin, Accessory }
