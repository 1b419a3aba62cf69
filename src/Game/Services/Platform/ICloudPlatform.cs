namespace LadleLane.Game;

/// <summary>The ground that a platform's online services stand on, and its push messages.</summary>
public interface ICloudPlatform
{
    event Action<string>? MessageReceived;

    /// <summary>Repairs what it can. True when the services can be used.</summary>
    Task<bool> CheckDependencies();

    Task StartGameServices(string environment);

    /// <summary>What a server needs to send this device a message; empty where none can arrive.</summary>
    Task<string> GetTokenAsync();
}

/// <summary>Nothing to install, nothing to start, and nobody who pushes.</summary>
public sealed class NoCloudPlatform : ICloudPlatform
{
    public event Action<string>? MessageReceived { add { } remove { } }

    public Task<bool> CheckDependencies() => Task.FromResult(true);

    public Task StartGameServices(string environment) => Task.CompletedTask;

    public Task<string> GetTokenAsync() => Task.FromResult("");
}
