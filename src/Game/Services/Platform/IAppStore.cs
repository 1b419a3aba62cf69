namespace LadleLane.Game;

/// <summary>What the store that the game came from can show inside the game.</summary>
public interface IAppStore
{
    void PrepareReview();

    /// <summary>The store's leave to ask for a review; none when it gives none.</summary>
    Task<object?> RequestReviewFlow();

    Task LaunchReview(object flow);

    /// <summary>What the store knows of a newer version; none when it can't be asked.</summary>
    Task<object?> GetUpdateInfo();

    /// <summary>Holds the game until the update is in.</summary>
    Task UpdateNow(object info);
}

public sealed class NoAppStore : IAppStore
{
    public void PrepareReview() { }

    public Task<object?> RequestReviewFlow() => Task.FromResult<object?>(null);

    public Task LaunchReview(object flow) => Task.CompletedTask;

    public Task<object?> GetUpdateInfo() => Task.FromResult<object?>(null);

    public Task UpdateNow(object info) => Task.CompletedTask;
}
