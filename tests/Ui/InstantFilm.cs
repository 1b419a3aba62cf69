namespace LadleLane.Tests;

/// <summary>A film that is over as soon as it begins.</summary>
internal sealed class InstantFilm(bool watched) : IRewardedVideo
{
    public bool IsReady => true;

    public void Load()
    {
    }

    public Task<bool> Show() => Task.FromResult(watched);
}
