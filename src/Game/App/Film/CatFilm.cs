namespace LadleLane.Game;

/// <summary>Ten seconds of cats.</summary>
public sealed class CatFilm : IRewardedVideo
{
    public bool IsReady => true;

    public void Load()
    {
    }

    public async Task<bool> Show()
    {
        await Wait.Unscaled(10);
        return true;
    }
}
