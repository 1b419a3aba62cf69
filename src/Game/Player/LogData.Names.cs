namespace LadleLane.Game;

public partial class LogData
{
    /// <summary>The everyday goods; a member's name is the item's id.</summary>
    public enum ItemId
    {
        gold = 0,
        gem = 1,
        cat_leaf = 2,
        catpoint = 3,
        recipe_point = 4,
        fish = 5,
        AF_CottonCandy_Group = 6,
    }

    public enum Category
    {
        COOKING = 0,
        TABLE = 1,
        BENEFIT_UPGRADE = 2,
        CAPTURE = 3,
        CUSTOMER = 4,
        CHEF = 5,
        SERVER = 6,
        FAT_CAT = 7,
        ADS = 8,
        OFFLINE = 9,
        SHOP = 10,
        TRAINING = 11,
        LUCKY_CAT = 12,
        DECO = 13,
        RECIPE_RESEARCH = 14,
        CHICKEN_EGG = 15,
        COTTON_CANDY = 16,
        THIEF_MOLE = 17,
        FISHING = 18,
        RICEBALL_GAME = 19,
        PASS = 21,
        SeasonEvent = 22,
        PLAY_POINT_PRODUCT = 23,
        GAME_PROGRESS = 24,
        SERVER_CHAT = 25,
        DEV_CONSOLE = 26,
        CUSTOM_DECO_LUCKY_CAT = 27,
    }

    public enum SubCategory
    {
        COOKING_PURCHASE = 0,
        COOKING_SKIN_PURCHASE = 1,
        COOKING_UNLOCK = 2,
        TABLE_PURCHASE = 3,
        TABLE_UPGRADE = 4,
        TABLE_RECIPE_POINT_COLLECT = 5,
        CAPTURE = 6,
        CHEF_PURCHASE = 7,
        SERVER_PURCHASE = 8,
        CUSTOMER_TIP = 9,
        CUSTOMER_FOOD_PRICE = 10,
        CUSTOMER_PURCHASE = 11,
        FAT_CAT_REWARD = 12,
        ADS_IMMEDIATE = 13,
        OFFLINE_REWARD = 14,
        SHOP_GOLD_TICKET = 15,
        SHOP_RECIPE_TICKET = 16,
        TRAINING_UPGRADE = 17,
        LUCKY_CAT_COLLECT = 18,
        SERVER_CHAT = 19,
        DECO_PURCHASE = 20,
        RECIPE_RESEARCH = 21,
        THIEF_MOLE_CLICK = 22,
        THIEF_MOLE_GIFT = 23,
        FISHING_PLAY = 24,
        FISHING_AUTO = 25,
        RICEBALL_GAME_GACHA = 26,
        FirstSeasonEvent = 27,
        SecondSeasonEvent = 28,
        ThirdSeasonEvent = 29,
        FourthSeasonEvent = 30,
        FifthSeasonEvent = 31,
        DEV_CONSOLE = 33,
    }
}
