namespace LadleLane.Game;

/// <summary>A cooking station with its three places to cook.</summary>
public sealed class UCookingData
{
    public int food_type;
    public int id;
    public int level;
    public bool lv1Unlocked;
    public bool lv2Unlocked;
    public bool lv3Unlocked;

    /// <summary>The place has been seen opening.</summary>
    public bool playedLv1Effect;

    public bool playedLv2Effect;
    public bool playedLv3Effect;
    public int recipeLevel;
    public int skinType;
}
