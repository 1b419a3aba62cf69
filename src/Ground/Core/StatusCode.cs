namespace LadleLane.Game;

/// <summary>What comes out when the game asks whether something can be bought, upgraded or opened.</summary>
public enum StatusCode
{
    OK = 100,
    IS_MAX = 101,
    GEM_LACK = 400,
    GOLD_LACK = 401,
    CATPOINT_LACK = 402,
    CATLEAP_LACK = 403,
    RECIPEPOINT_LACK = 404,
    UNDEFINED = 444,
    GOODS_LACK = 500,
    LOCKED = 501,
    ALREADY_UNLOCK = 502,
}

public static class StatusCodeUtil
{
    /// <summary>What the player is told. Codes that nobody is told about give a text for developers.</summary>
    public static string GetStatusMessage(StatusCode code) =>
        MessageId(code) is { } id ? TextUtil.GetLocalizingText(id) : $"스테이터스코드 - {code} 는 정의되지 않음.";

    private static string? MessageId(StatusCode code) => code switch
    {
        StatusCode.IS_MAX => "Notification_Max_Level",
        StatusCode.GEM_LACK or StatusCode.GOODS_LACK => "Insufficient_Gem",
        StatusCode.GOLD_LACK => "Insufficient_Gold",
        StatusCode.CATPOINT_LACK => "Insufficient_Catpoint",
        StatusCode.CATLEAP_LACK => "Insufficient_Cat_Leaf",
        StatusCode.RECIPEPOINT_LACK => "Insufficient_Recipe_point",
        StatusCode.UNDEFINED => "Unknown_Error_Message",
        StatusCode.LOCKED => "Purchase_First_Message",
        StatusCode.ALREADY_UNLOCK => "Reconnect_Message",
        _ => null,
    };
}
