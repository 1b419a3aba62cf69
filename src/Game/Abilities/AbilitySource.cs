namespace LadleLane.Game;

/// <summary>Something that grants abilities: a feature with the ids it knows and the player's values of them.</summary>
/// <param name="GetAbilityIds">The ids it can grant.</param>
/// <param name="AddValues">Adds the player's current values; leaves out those that are 0.</param>
public sealed record AbilitySource(
    string Name, Func<IEnumerable<string>> GetAbilityIds, Func<Dictionary<string, float>, CancellationToken, Task> AddValues)
{
    public AbilitySource(string name, Func<IEnumerable<string>> getAbilityIds, Action<Dictionary<string, float>> addValues)
        : this(name, getAbilityIds, (abilities, _) =>
        {
            addValues(abilities);
            return Task.CompletedTask;
        })
    {
    }

    /// <summary>What the game's features have to give.</summary>
    public static IReadOnlyList<AbilitySource> Own { get; } =
        [.. Tagged<GrantsAbilitiesAttribute>.Methods.Select(source => (AbilitySource)source.Call()!)];

    public static IReadOnlyList<AbilitySource> All { get; set; } = Own;
}

/// <summary>On a feature's static method that gives its <see cref="AbilitySource"/>.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class GrantsAbilitiesAttribute : Attribute;
