namespace LadleLane.Game;

/// <summary>Something that grants abilities: a feature with the ids it knows and the player's values of them.</summary>
/// <param name="GetAbilityIds">The ids it can grant.</param>
/// <param name="AddValues">Adds the player's current values; leaves out those that are 0.</param>
public sealed record AbilitySource(
    string Name, Func<IEnumerable<string>> GetAbilityIds, Func<Dictionary<string, float>, CancellationToken, Task> AddValues)
{
    /// <summary>The game's sources, in the order in which they are added up; new features join here.</summary>
    public static readonly IReadOnlyList<AbilitySource> Own =
    [
        AtOnce("the VIP level", () => [], BlessUtil.GetVipAbilityValueForBuff),
        AtOnce("blessings", BlessUtil.GetAbilityIds, BlessUtil.GetAbilityValueForBuff),
        AtOnce("training", TrainingUtil.GetAbilityIds, TrainingUtil.GetAbilityValueForBuff),
        AtOnce("benefits", BenefitUtil.GetAbilityIds, BenefitUtil.GetAbilityValueForBuff),
        new("decorations", DecoUtil.GetAbilityIds, DecoUtil.GetAbilityValueForBuff),
        new("fishing research", FishingUtil.GetAbilityIds, FishingUtil.GetAbilityValueForBuff),
        new("recipes", RecipeUtil.GetAbilityIds, RecipeUtil.GetAbilityValueForBuff),
        new("belongings", BelongingsUtil.GetAbilityIds, BelongingsUtil.GetAbilityValueForBuff),
        new("friends", AnimalFriendUtil.GetAbilityIds, AnimalFriendUtil.GetAbilityValueForBuff),
        new("looks", () => [], KitchenIslandSkinUtil.GetAbilityValueForBuff),
    ];

    public static IReadOnlyList<AbilitySource> All { get; set; } = Own;

    private static AbilitySource AtOnce(string name, Func<IEnumerable<string>> ids, Action<Dictionary<string, float>> add) =>
        new(name, ids, (abilities, _) =>
        {
            add(abilities);
            return Task.CompletedTask;
        });
}
