namespace LadleLane.Game;

/// <summary>The sizes of the places that a decoration can stand on.</summary>
public enum CustomDecoAreaType
{
    typeNoUse, type1x1, type1x2, type1x3, type2x1, type2x2, type2x3, type3x1, type3x2, type3x3, type3x6, type6x3, type8x1,
}

/// <summary>The side from which a tutorial's paw points.</summary>
public enum TutorialPointerPos { up, down, left, right }

public enum TutorialDialogPos { top, middle, bottom }

/// <summary>When an answer of a dialog is offered.</summary>
public enum eDialogConditionKey { LOCAL_PUSH_OFF, LOCAL_PUSH_ON }

public enum DealerBuyType { GEM = 1, ADS = 2 }

public enum RamenMiniGameFoodType
{
    NONE, RAMEN_BASIC, RAMEN_CHARCIU, RAMEN_EGG, RAMEN_CHARCIU_EGG, RAMEN_SHRIMP_FRIED, RAMEN_SHRIMP_FRIED_CHARCIU,
    RAMEN_SHRIMP_FRIED_EGG, RAMEN_SHRIMP_FRIED_EGG_CHARCIU, RAMEN_END,
    ICE_TEA = 100,
    GREEN_TEA = 200,
}
