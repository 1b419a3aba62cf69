namespace LadleLane.Game;

/// <summary>The kind of an item decides which part of the player's data it goes to. The numbers stand in the tables.</summary>
public enum ItemType
{
    GOODS = 0,
    ITEM = 1,
    CONSUME_ITEM = 2,
    DECO_ITEM = 3,
    ITEM_AUTO = 4,
    ANIMAL_FRIEND = 5,
    SKIP_ADS = 6,
    COOKING_SKIN = 7,
    TABLE_SKIN = 8,
}
