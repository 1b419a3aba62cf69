namespace LadleLane.Game;

/// <summary>Holds the templates of the small effects, and lets earned goods fly to their counters.</summary>
public sealed partial class EffectController : SceneSingletonPersistent<EffectController>
{
    /// <summary>The icons of the counters on the main screen, by currency.</summary>
    public readonly Dictionary<string, SceneObject> Counters = [];
    public SceneObject? TicketEffectTransform;
    public SceneObject? BelongingsEffectTransform;
    public ObjectTemplate? CatLoadingIndicator;
    public ObjectTemplate? CatFoodGold;
    public ObjectTemplate? GoodsEffect;
    public ObjectTemplate? ChefAndWaiterSpawnEffect;
    public ObjectTemplate? EatEndEffect;
    public ObjectTemplate? EatYumEffect;
    public ObjectTemplate? PerfectFoodEffect;
    public ObjectTemplate? EatFoodCoin;

    public SceneObject? GoldEffectTransform => Counters.GetValueOrDefault("gold");
    public SceneObject? DiaEffectTransform => Counters.GetValueOrDefault("gem");
    public SceneObject? RecipePointEffectTransform => Counters.GetValueOrDefault("recipe_point");
    public SceneObject? CatLeafEffectTransform => Counters.GetValueOrDefault("cat_leaf");
    public static SceneObject? GetGoldEffectTransform => Instance?.GoldEffectTransform;
    public static SceneObject? GetDiaEffectTransform => Instance?.DiaEffectTransform;
    public static SceneObject? GetRecipePointEffectTransform => Instance?.RecipePointEffectTransform;
    public static SceneObject? GetCatLeafEffectTransform => Instance?.CatLeafEffectTransform;
    public static SceneObject? GetTicketEffectTransform => Instance?.TicketEffectTransform;
    public static SceneObject? GetBelongingsEffectTransform => Instance?.BelongingsEffectTransform;
    public static ObjectTemplate? GetCatFoodGold => Instance?.CatFoodGold;
    public static ObjectTemplate? GetGoodsEffect => Instance?.GoodsEffect;
    public static ObjectTemplate? GetChefAndWaiterSpawnEffect => Instance?.ChefAndWaiterSpawnEffect;
    public static ObjectTemplate? GetEatEndEffect => Instance?.EatEndEffect;
    public static ObjectTemplate? GetEatYumEffect => Instance?.EatYumEffect;
    public static ObjectTemplate? GetEatFoodCoin => Instance?.EatFoodCoin;
    public static ObjectTemplate? GetPerfectFoodEffect => Instance?.PerfectFoodEffect;
}
