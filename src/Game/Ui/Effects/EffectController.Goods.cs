namespace LadleLane.Game;

/// <summary>How many icons fly a second.</summary>
public enum EffectPerSecEnum { ONE = 1, LOW = 15, MEDIUM = 50, HIGH = 100, VERY_HIGH = 150 }

/// <summary>Where a burst of icons begins.</summary>
public enum EffectCameraType { CANVAS_TO_WORLD, WORLD_TO_SCREENPOINT, OVERLAY_TO_CANVAS, DEV, DEV2 }

public sealed partial class EffectController
{
    public static Task ShowEffect(
        EffectItemType effectItemType, double amount, SceneObject currentTransform, EffectCameraType effectCameraType) =>
        effectItemType switch
        {
            EffectItemType.GOLD => ShowEffect("gold", amount, currentTransform, effectCameraType),
            EffectItemType.DIA => ShowEffect("gem", amount, currentTransform, effectCameraType),
            EffectItemType.RECIPE_POINT => ShowEffect("recipe_point", amount, currentTransform, effectCameraType),
            EffectItemType.CAT_LEAF => ShowEffect("cat_leaf", amount, currentTransform, effectCameraType),
            _ => Task.CompletedTask,
        };

    /// <summary>Lets the item's icon fly to its counter. Items that have none on the screen show nothing.</summary>
    public static Task ShowEffect(
        string itemId, double amount, SceneObject currentTransform, EffectCameraType effectCameraType, SceneObject? targetTransform = null)
    {
        if (Instance is not { GoodsEffect: { } template } effects || NItemUtil.GetItemInfo(itemId) is not { } item)
            return Task.CompletedTask;
        if (effects.TargetOf(item, targetTransform) is not { } target) return Task.CompletedTask;
        var burst = Pool.Spawn(template).AddOrGetComponent<GoodsParticleEffect>();
        burst.SetSprite(item.ItemIconImage);
        return ShowEffect(burst, RateOf(itemId, amount), currentTransform, effectCameraType, target);
    }

    public static Task ShowEffect(GoodsParticleEffect effect, EffectPerSecEnum effectPerSecEnum,
        SceneObject currentTransform, EffectCameraType effectCameraType, SceneObject attractorTargetTransform)
    {
        effect.Play(effectPerSecEnum, currentTransform, effectCameraType, attractorTargetTransform);
        return Task.CompletedTask;
    }

    public static EffectPerSecEnum RateOf(string itemId, double amount)
    {
        if (Currencies.Find(itemId)?.Riches?.Invoke() is { } riches)
        {
            if (amount >= riches.VeryHigh) return EffectPerSecEnum.VERY_HIGH;
            if (amount >= riches.High) return EffectPerSecEnum.HIGH;
            if (amount >= riches.Medium) return EffectPerSecEnum.MEDIUM;
        }
        return amount == 1 && itemId is not ("candy" or "riceball_coin") ? EffectPerSecEnum.ONE : EffectPerSecEnum.LOW;
    }

    private SceneObject? TargetOf(AllItemInfo item, SceneObject? wanted) => item.ItemId switch
    {
        "candy" => CatLeafEffectTransform,
        "fish" when wanted is not null => wanted,
        "riceball_coin" => wanted ?? CatLeafEffectTransform,
        _ when Currencies.Find(item.ItemId) is { Riches: not null } => Counters.GetValueOrDefault(item.ItemId),
        _ => (ItemType)item.ItemType switch
        {
            ItemType.ITEM => BelongingsEffectTransform,
            ItemType.DECO_ITEM or ItemType.ITEM_AUTO or ItemType.ANIMAL_FRIEND => null,
            _ => TicketEffectTransform,
        },
    };
}
