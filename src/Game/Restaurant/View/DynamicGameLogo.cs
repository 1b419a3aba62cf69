namespace LadleLane.Game;

/// <summary>The game's name over the waking street, in the player's language.</summary>
public sealed class DynamicGameLogo : SceneSingletonCanDestroy<DynamicGameLogo>
{
    /// <summary>A picture for each language code; English is always there.</summary>
    public Dictionary<string, string> langs = [];

    public Task Show() => Task.CompletedTask;

    public Task Hide() => Task.CompletedTask;
}
