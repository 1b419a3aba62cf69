namespace LadleLane.Game;

/// <summary>Whoever can show something that players are rewarded for watching.</summary>
public interface IRewardedVideo
{
    bool IsReady { get; }

    /// <summary>For a service that earns by showing: whose account that goes to, and whom to tell when it has.</summary>
    void Prepare(string adUnitId, Action paid) { }

    /// <summary>Gets the next one ready.</summary>
    void Load();

    /// <summary>True when it was watched to its end; closed early it is not.</summary>
    Task<bool> Show();
}
