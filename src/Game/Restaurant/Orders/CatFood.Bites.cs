namespace LadleLane.Game;

/// <summary>How a dish is eaten up. The bones of its model tell what can be bitten off it, the last one first.</summary>
public sealed partial class CatFood
{
    private const string BiteName = "Bite ", SteamName = "Steam";
    private const float BiteTime = 0.3f;

    /// <summary>Less than the next guest needs to sit down and order.</summary>
    private const float PlateTime = 4;

    /// <summary>Bite by bite, until only the plate is left.</summary>
    public void EatUp(float seconds)
    {
        MakeWhole();
        var bites = Bites().Reverse().ToArray();
        for (var i = 0; i < bites.Length; i++)
            bites[i].TweenScale(Vector3.Zero, BiteTime).Unscaled().Delay(seconds * (i + 0.5f) / bites.Length);
    }

    /// <summary>The empty plate stays a little after its guest has gone.</summary>
    public async Task ClearAway()
    {
        StopSparkling();
        Object.Find(SteamName)?.SetActive(false);
        await Wait.Unscaled(PlateTime, Alive);
        DeSpawn();
    }

    private void MakeWhole()
    {
        Object.Find(SteamName)?.SetActive(true);
        foreach (var bite in Bites())
        {
            Tween.Kill(bite);
            bite.LocalScale = Vector3.One;
        }
    }

    private IEnumerable<SceneObject> Bites() => Object.Below().Where(part => part.Name.StartsWith(BiteName, StringComparison.Ordinal));
}
