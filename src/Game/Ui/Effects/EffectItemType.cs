namespace LadleLane.Game;

/// <summary>What flies to the counters.</summary>
public enum EffectItemType { GOLD, DIA, RECIPE_POINT, CAT_LEAF, TICKET, BELONGINGS }
