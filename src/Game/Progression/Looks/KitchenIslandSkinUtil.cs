using System.Globalization;

namespace LadleLane.Game;

/// <summary>The looks of stations and tables: putting them on, and what owning them is good for.</summary>
public static class KitchenIslandSkinUtil
{
    private const int NeverListed = 2, GiftTutorial = 39000, GiftShape = 3001;

    /// <summary>Something wears another look now.</summary>
    public static event VoidDelegate? OnChangeSkin;

    [FreshStart]
    public static void Reset() => OnChangeSkin = null;

    public static bool IsListed(int shapeId) => ShapeUtil.GetShapeData(shapeId) is { Show: not NeverListed };

    /// <summary>The tutorial about looks gives one of them for free.</summary>
    public static bool IsGiftOfTutorial(int shapeId) =>
        shapeId == GiftShape && TutorialProcessor.IsPlaying && !TutorialUtil.HasClearedTutorial(GiftTutorial);

    public static void ChangeSkin(CraftBuildType craftBuildType, int objectId, int shapeId)
    {
        var building = Building.Of(craftBuildType, objectId);
        if (!UserData.Skin.HasSkin(shapeId)) return;
        building.Wear(shapeId);
        ScreenSound.Outfit(on: true);
        OnChangeSkin?.Invoke();
    }

    public static string GetSkinAbilityString(ShapeInfo? shape) => string.IsNullOrEmpty(shape?.AbilityId)
        ? TextUtil.GetLocalizingText("none_ability")
        : string.Format(CultureInfo.InvariantCulture, TextUtil.GetLocalizingText(shape.AbilityId + "_text"), shape.AbilityValue);

    /// <summary>Empty when it isn't for sale here.</summary>
    public static string PriceOf(ShapeInfo shape) => (ShapeBuyType)shape.ShapeBuyType switch
    {
        ShapeBuyType.Free => TextUtil.GetLocalizingText("FREE"),
        ShapeBuyType.Gold => TextSpriteUtil.ToSpriteText(TextSpriteId.icon_gold, shape.ShapeBuyCost, true),
        ShapeBuyType.Gem => TextSpriteUtil.ToSpriteText(TextSpriteId.icon_dia, shape.ShapeBuyCost, true),
        _ => "",
    };

    /// <summary>It is for sale here, and the player can pay.</summary>
    public static bool CanHave(ShapeInfo shape) =>
        IsGiftOfTutorial(shape.ShapeId)
        || (ShapeBuyType)shape.ShapeBuyType is ShapeBuyType.Free or ShapeBuyType.Gold or ShapeBuyType.Gem
            && ShapeUtil.CanPay(shape) == StatusCode.OK;

    [GrantsAbilities]
    public static AbilitySource Abilities() => new("looks", () => [], GetAbilityValueForBuff);

    /// <summary>Every look that the player owns counts, worn or not.</summary>
    public static async Task GetAbilityValueForBuff(Dictionary<string, float> abilities, CancellationToken token)
    {
        foreach (var id in UserData.Skin.GetAllSkinId())
            if (ShapeUtil.GetShapeData(id) is { AbilityId: { Length: > 0 } ability } shape)
                AbilitySums.Add(abilities, ability, shape.AbilityValue);
        await BuffController.CheckTimeAndDelay(token, false);
    }
}
