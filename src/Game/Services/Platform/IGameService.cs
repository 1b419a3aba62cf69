namespace LadleLane.Game;

/// <summary>The platform's own accounts for players.</summary>
public interface IGameService
{
    /// <summary>None while nobody is signed in.</summary>
    string? PlayerId { get; }

    /// <summary>False when it failed or the player thought better of it.</summary>
    Task<bool> SignIn();
}

public sealed class NoGameService : IGameService
{
    public string? PlayerId => null;

    public Task<bool> SignIn() => Task.FromResult(false);
}
