namespace LadleLane.Game;

/// <summary>Stands in until the ramen shop is in the street.</summary>
public static class RamemMiniGamePopupButton
{
    public static SceneObject? Instance => null;

    public static bool IsActive => false;

    [FreshStart]
    public static void Reset() => RamemMiniGameUtil.OnChangedHeart = null;
}
